#include <bit>

#include "pelto/json/NodraConverter.h"
#include "wire/Wallet.h"
#include "wire/api/ApiResponse.h"
#include "wire/api/MirelApiEndpoint.h"

namespace Wire {

TEST(Api, AnswersHoldARecordOrSayWhatFailed) {
  NodraConverter json(NodraSettings::ModelSettings());
  auto paid = json.ToObject<ApiResponseModel<WalletModel>>(
      R"({"Ok":true,"Status":0,"Msg":null,"Record":{"ValorConsolidado":120,"ValoresAReceber":[)"
      R"({"Id":"00000000-0000-0000-0000-000000000001","Valor":50,"Multiplicador":2.0,"IndiceOrigem":6}]}})");
  ASSERT_TRUE(paid) << paid.error().ToString();
  EXPECT_EQ(paid->Record->ValorConsolidado, 120);
  EXPECT_EQ(paid->Record->ValoresAReceber[0].IndiceOrigem, ReceivableSourceId::LevelUp);

  auto text = R"({"Ok":false,"Status":3,"Msg":"Back at noon","Record":null})";
  auto closed = json.ToObject<ApiResponseModel<WalletModel>>(text);
  ASSERT_TRUE(closed) << closed.error().ToString();
  EXPECT_EQ(closed->Status, ApiResponseStatus::Maintenance);
  EXPECT_FALSE(closed->Record);
  EXPECT_EQ(json.ToObject<ApiResponseModel<>>(text)->Msg, "Back at noon");
}

TEST(Api, NoTwoCallsShareAPathOrANumber) {
  auto calls = std::bit_cast<std::array<UriCode, sizeof(MirelApiEndpoints) / sizeof(UriCode)>>(MirelApiEndpoint);
  std::set<std::string_view> paths;
  std::map<int, int> numbers;
  for (const auto& [path, number] : calls) {
    EXPECT_TRUE(paths.insert(path).second) << path;
    ++numbers[number];
  }
  std::erase_if(numbers, [](const auto& number) { return number.second == 1; });
  // The unlimited crosswords have one number each, and two calls for makers of the game have none.
  EXPECT_EQ(numbers, (std::map<int, int>{{1000, 2}, {1034, 2}, {1035, 2}}));
}

}
