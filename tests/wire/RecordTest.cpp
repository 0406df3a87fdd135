/*
 * Sends the JSON that Example makes for each type in Sent through the converter and back, and
 * expects the same text to come out. Then it takes away one member at a time and expects an error
 * with the path of just that member. Both tests work on AnyRecord, which Records fills with
 * functions that still know the type. Two smaller tests check the text of a pack and what counts
 * as a reward.
 */
#include "pelto/json/NodraConverter.h"
#include "tests/wire/Example.h"
#include "wire/Lists.h"
#include "wire/Login.h"
#include "wire/RewardParts.h"
#include "wire/Social.h"
#include "wire/api/AnalyticsEvent.h"
#include "wire/api/Locale.h"
#include "wire/puzzle/Connected.h"
#include "wire/puzzle/Consensus.h"
#include "wire/puzzle/Crossword.h"
#include "wire/puzzle/Cryptogram.h"
#include "wire/puzzle/Hashtag.h"
#include "wire/puzzle/Password.h"
#include "wire/puzzle/Permuto.h"
#include "wire/puzzle/PuzzlePack.h"
#include "wire/puzzle/Rungle.h"
#include "wire/puzzle/Search.h"
#include "wire/puzzle/SecretWord.h"
#include "wire/puzzle/Sudoku.h"
#include "wire/puzzle/Tangle.h"
#include "wire/puzzle/WordChain.h"

namespace Wire {

// Of a record the tests know no more than this, so that they are compiled once.
struct AnyRecord {
  std::string_view Name;
  // A shared_ptr<void> made from a shared_ptr<T> keeps the deleter for T, so the record is
  // destroyed correctly though its type is no longer known here.
  std::shared_ptr<void> (*Make)();
  // Has to belong to the type that Make creates, as the converter gets the record only as an
  // untyped pointer.
  const JsonForm& Form;
  Json (*Example)();

  // The record as it is sent on after it was read.
  std::expected<std::string, JsonError> Relay(const Json& json) const {
    NodraConverter converter(NodraSettings::ModelSettings());
    auto record = Make();
    if (auto read = converter.Read(record.get(), json, Form); !read) return std::unexpected(read.error());
    return converter.ToJsonString(converter.Build(record.get(), Form));
  }
};

template <class... T>
std::vector<AnyRecord> Records() {
  return {{Describing::CodeName<T>(), [] -> std::shared_ptr<void> { return std::make_shared<T>(); }, FormOf<T>,
           &Example::Of<T>}...};
}

// What is sent as a whole; the records within come with them.
const auto Sent = Records<
    LanguagesList, CountriesList, AnalyticsEvent, PalavraList, BadgesModel, PuzzleGetPackData, PuzzleGetPackModel,

    PlayerLoginModel, PlayerRegisterModel, PlayerRefreshModel, PlayerSocialConnectModel, PlayerActionResponse,
    PlayerAbTestModel, ConsentModel,

    RewardModel, PlayerLevelModel, GiveMeXpResultModel, RecuperarChamaResultModel, PlayerBadgeListModel,
    PlayerMissionsModel, ClaimPrizeResult, FixedMissionClaimResultModel, FixedMissionClaimAllResultModel,
    PiggyBankClaimResultModel, PromoCodeResultModel, RewardDrawResultItemModel, DailyPuzzleStatisticsModel,
    NewsMessageListModel, PlayTestOfferSurveyModel, PlayerConsensusSurveyModel, SettingsConfigModel,

    OtherBasicProfileListModel, FullOtherProfileModel, ProfileUsernameUpdateResponseModel, AvatarProductListModel,
    AppInviteModel, FeedModel, LikeResultModel,

    PlayerCrosswordCompleteUnlimitedResult, PlayerSudokuCompleteUnlimitedResult, PlayerPermutoCompleteUnlimitedResult,
    PlayerConnectedCompleteUnlimitedResult, PlayerSearchPlayCompleteUnlimitedResult, PlayerSearchPlayRequest,
    PlayerCryptogramCompleteUnlimitedResult, PlayerCryptogramPlayRequest, PlayerWordChainCompleteUnlimitedResult,
    WordChainPlayTestRecord, PlayerSecretWordCompleteUnlimitedResult, PlayerSecretWordPlayRequest,
    PlayerConsensusCompleteUnlimitedResult, PlayerConsensusPlayRequest, PlayerHashtagCompleteUnlimitedResult,
    PlayerHashtagComplete, PlayerPasswordCompleteUnlimitedResult, PlayerPasswordPlayRequest,
    PlayerTangleCompleteUnlimitedResult, PlayerTanglePlayRequest, PlayerRungleCompleteUnlimitedResult>();

TEST(Records, ArriveAsTheyWereSent) {
  for (const auto& record : Sent) {
    auto sent = record.Example();
    auto relayed = record.Relay(sent);
    // Stops the test here on a failed read, since the next line needs the text.
    ASSERT_TRUE(relayed) << record.Name << ": " << relayed.error().ToString();
    EXPECT_EQ(*relayed, sent.dump()) << record.Name;
  }
}

TEST(Records, APackSaysWhatItAsksFor) {
  PuzzleGetPackData pack{{{CrosswordDifficulty::Hard, 3}}};
  EXPECT_EQ(pack.ToString(), "Hard -> 3\n");
  EXPECT_EQ(PuzzleGetPackData().ToString(), "Empty");
}

TEST(Records, ABadgeWithAPictureIsAReward) {
  // A badge without the address of its picture is no reward yet; HasReward turns true once Url is
  // set, while coins and XP stay out of it.
  RewardModel reward{.Badge = BadgeModel()};
  EXPECT_FALSE(HasReward(reward));
  reward.Badge->Image.Url = "";
  EXPECT_TRUE(HasReward(reward));
  EXPECT_FALSE(HasCoins(reward) || HasXp(reward));
}

// The members of everything in a JSON tree: how a reader names them, and where they are.
using Paths = std::vector<std::pair<std::string, Json::json_pointer>>;

// Goes down the tree and keeps two addresses for each member: {"Items": [{"Id": 1}]} gives "Items"
// at /Items and "Items[0].Id" at /Items/0/Id. Names must not be empty, because their first letter
// is looked at.
void FindMembers(const Json& node, const std::string& path, const Json::json_pointer& place, Paths& found) {
  for (const auto& [name, value] : node.items()) {
    bool isMember = std::isupper(name.front());  // and not an entry of a list or a map
    auto inner = node.is_array() ? fmt::format("{}[{}]", path, name) : path.empty() ? name : path + "." + name;
    if (isMember) found.emplace_back(inner, place / name);
    // Entries of lists and maps are entered too, although they are not noted themselves, because
    // records within them have members.
    if (value.is_structured())
      FindMembers(value, inner, node.is_array() ? place / std::stoul(name) : place / name, found);
  }
}

// Example also writes a value for optional members, so leaving one of those out has to be refused
// like the rest.
TEST(Records, AreRefusedWhenAMemberIsMissing) {
  for (const auto& record : Sent) {
    auto whole = record.Example();
    Paths members;
    FindMembers(whole, "", Json::json_pointer(), members);
    for (const auto& [path, place] : members) {
      // A fresh copy each time, so that only one member is missing and the error can name no
      // other.
      auto json = whole;
      // A member is erased by name from the object around it, hence the way over the parent.
      json[place.parent_pointer()].erase(place.back());
      auto relayed = record.Relay(json);
      ASSERT_FALSE(relayed) << record.Name << " without " << path;
      EXPECT_EQ(relayed.error().ToString(), path + ": missing") << record.Name;
    }
  }
}

}
