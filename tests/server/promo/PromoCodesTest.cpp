/*
 * Redeems codes for two players in a fixed order, where the result of a row depends on what the
 * rows before it have used up.
 */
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
    // A row without an id is a new request. Sending the same id again repeats the `Ok`, while a
    // new id for the same code gets `AlreadyUsed`.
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

}
