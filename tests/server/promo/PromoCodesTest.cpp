#include "tests/server/Playing.h"
#include "wire/Prizes.h"

namespace Server {

using PromoCodes = Playing;

TEST_F(PromoCodes, StartTheirMissionOnceForEachPlayer) {
  using enum Wire::PromoCodeResultCode;
  auto other = NewPlayer();
  auto repeated = Guid::Random();
  struct {
    Guest& who;
    const char* code;
    Wire::PromoCodeResultCode result;
    Guid request = Guid::Random();
  } cases[] = {
      {Player, "", Invalid},
      {Player, "LANTREN", Invalid},
      {Player, "OPENING", Expired},
      {Player, " firstlight ", Ok, repeated},
      {Player, " firstlight ", Ok, repeated},
      {Player, "FIRSTLIGHT", AlreadyUsed},
      {Player, "LANTERN", AlreadyUsed},
      {other, "FIRSTLIGHT", LimitExceeded},
      {other, "LANTERN", Ok},
  };
  for (auto& [who, code, result, request] : cases) {
    auto answer = who.Ask<Wire::PromoCodeResultModel>(MirelApiEndpoint.PromoCodeRedeem,
                                                      {{"code", code}, {"requestId", request.ToString()}});
    EXPECT_EQ(answer.ResultCode, result) << code;
    EXPECT_EQ(answer.RedeemedMission.has_value(), result == Ok) << code;
  }
}

// Perhaps the week only ended because the clock was set right.
TEST_F(PromoCodes, GoOnWithAMissionThatWasMissed) {
  using enum Wire::PromoCodeResultCode;
  auto enter = [&](std::string code, Guid request) {
    return Player.Ask<Wire::PromoCodeResultModel>(MirelApiEndpoint.PromoCodeRedeem,
                                                  {{"code", code}, {"requestId", request.ToString()}});
  };
  Server.SetDate({2026, 12, 10});
  enter("FIRSTLIGHT", Guid::Random());
  int earned = Win(10).XpComputeResult.XpGained;

  Server.SetDate({2026, 12, 30});
  auto request = Guid::Random();
  for (int attempt = 0; attempt < 2; ++attempt) {
    auto again = enter("FIRSTLIGHT", request);
    ASSERT_EQ(again.ResultCode, Ok);
    EXPECT_EQ(again.RedeemedMission->CurrentXp, earned);
    EXPECT_EQ(again.RedeemedMission->EndDate.ToLocal().Date(), DateTime(2027, 1, 6));
  }
  EXPECT_EQ(enter("LANTERN", Guid::Random()).ResultCode, AlreadyUsed);
}

}
