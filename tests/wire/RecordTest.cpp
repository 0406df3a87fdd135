#include "pelto/json/NodraConverter.h"
#include "tests/wire/Example.h"
#include "wire/Login.h"
#include "wire/Social.h"
#include "wire/api/AnalyticsEvent.h"
#include "wire/api/ApiResponse.h"
#include "wire/api/Locale.h"
#include "wire/puzzle/Connected.h"
#include "wire/puzzle/Consensus.h"
#include "wire/puzzle/Crossword.h"
#include "wire/puzzle/Cryptogram.h"
#include "wire/puzzle/Hashtag.h"
#include "wire/puzzle/Password.h"
#include "wire/puzzle/Permuto.h"
#include "wire/puzzle/Rungle.h"
#include "wire/puzzle/Search.h"
#include "wire/puzzle/SecretWord.h"
#include "wire/puzzle/Sudoku.h"
#include "wire/puzzle/Tangle.h"
#include "wire/puzzle/WordChain.h"

namespace Wire {

const NodraConverter Converter(NodraSettings::ModelSettings());

// A record of which nothing but its form is known, so that the tests below are compiled once.
struct AnyRecord {
  std::string_view Name;
  const JsonForm& Form;
  std::shared_ptr<void> (*Empty)();
  std::shared_ptr<void> (*Full)();

  std::expected<Json, JsonError> Read(const Json& json) const {
    auto record = Empty();
    if (auto read = Converter.Read(record.get(), json, Form); !read) return std::unexpected(read.error());
    return Converter.Build(record.get(), Form);
  }
};

template <class... T>
std::vector<AnyRecord> Records() {
  return {{
      Describing::CodeName<T>(),
      FormOf<T>,
      [] -> std::shared_ptr<void> { return std::make_shared<T>(); },
      [] -> std::shared_ptr<void> {
        auto record = std::make_shared<T>();
        Example().Fill(*record);
        return record;
      },
  }...};
}

// What is sent as a whole; the records within come with them.
const auto Sent =
    Records<ApiResponseModel<>, ApiResponseModel<WalletModel>, LanguagesList, CountriesList, AnalyticsEvent,

            PlayerLoginModel, PlayerRegisterModel, PlayerRefreshModel, PlayerSocialConnectModel, PlayerActionResponse,
            PlayerAbTestModel, ConsentModel,

            RewardModel, PlayerLevelModel, GiveMeXpResultModel, RecuperarChamaResultModel, PlayerBadgeListModel,
            PlayerMissionsModel, ClaimPrizeResult, FixedMissionClaimResultModel, FixedMissionClaimAllResultModel,
            PiggyBankClaimResultModel, PromoCodeResultModel, DailyPuzzleStatisticsModel, NewsMessageListModel,
            PlayTestOfferSurveyModel, PlayerConsensusSurveyModel,

            OtherBasicProfileListModel, FullOtherProfileModel, ProfileUsernameUpdateResponseModel,
            AvatarProductListModel, AppInviteModel, FeedModel, LikeResultModel,

            PlayerCrosswordCompleteUnlimitedResult, PlayerSudokuCompleteUnlimitedResult,
            PlayerPermutoCompleteUnlimitedResult, PlayerConnectedCompleteUnlimitedResult,
            PlayerSearchPlayCompleteUnlimitedResult, PlayerSearchPlayRequest, PlayerCryptogramCompleteUnlimitedResult,
            PlayerCryptogramPlayRequest, PlayerWordChainCompleteUnlimitedResult, WordChainPlayTestRecord,
            PlayerSecretWordCompleteUnlimitedResult, PlayerSecretWordPlayRequest,
            PlayerConsensusCompleteUnlimitedResult, PlayerConsensusPlayRequest, PlayerHashtagCompleteUnlimitedResult,
            PlayerHashtagComplete, PlayerPasswordCompleteUnlimitedResult, PlayerPasswordPlayRequest,
            PlayerTangleCompleteUnlimitedResult, PlayerTanglePlayRequest, PlayerRungleCompleteUnlimitedResult>();

TEST(Records, ArriveAsTheyWereSent) {
  for (const auto& record : Sent) {
    auto sent = Converter.Build(record.Full().get(), record.Form);
    auto read = record.Read(sent);
    ASSERT_TRUE(read) << record.Name << ": " << read.error().ToString();
    EXPECT_EQ(*read, sent) << record.Name;
  }
}

// The members of everything in a JSON tree: how a reader names them, and where they are.
using Paths = std::vector<std::pair<std::string, Json::json_pointer>>;

void FindMembers(const Json& node, const std::string& path, const Json::json_pointer& place, Paths& found) {
  for (const auto& [name, value] : node.items()) {
    bool isMember = std::isupper(name.front());  // and not an entry of a list or a map
    auto inner = node.is_array() ? fmt::format("{}[{}]", path, name) : path.empty() ? name : path + "." + name;
    if (isMember) found.emplace_back(inner, place / name);
    if (value.is_structured())
      FindMembers(value, inner, node.is_array() ? place / std::stoul(name) : place / name, found);
  }
}

TEST(Records, AreRefusedWhenAMemberIsMissing) {
  for (const auto& record : Sent) {
    auto whole = Converter.Build(record.Full().get(), record.Form);
    Paths members;
    FindMembers(whole, "", Json::json_pointer(), members);
    for (const auto& [path, place] : members) {
      auto json = whole;
      json[place.parent_pointer()].erase(place.back());
      auto read = record.Read(json);
      ASSERT_FALSE(read) << record.Name << " without " << path;
      EXPECT_EQ(read.error().ToString(), path + ": missing") << record.Name;
    }
  }
}

}
