/*
 * Redeems promo codes, which start seasonal missions. Redeem normalizes the typed code, looks it
 * up in the file of the language, lets Judge decide, starts the mission and finally records the
 * redemption. Judge reads these records again to recognize a repeated request and to count the
 * players who have used a code.
 */
#include "server/promo/PromoCodes.h"

#include "platform/text/Culture.h"
#include "server/api/Registry.h"
#include "server/content/Content.h"
#include "server/content/ContentFile.h"
#include "server/missions/Seasons.h"
#include "server/store/Database.h"
#include "wire/Prizes.h"
#include "wire/api/MirelApiEndpoint.h"

namespace Server {

namespace {

using Result = Wire::PromoCodeResultCode;

// The key has the season and not the code, so a player can redeem only one of several codes for
// the same season. The index serves the count in Judge.
constexpr auto Tables = R"(
  CREATE TABLE IF NOT EXISTS redeemed_codes (
    player TEXT REFERENCES players ON DELETE CASCADE,
    season TEXT,
    code TEXT,
    request TEXT,
    PRIMARY KEY (player, season));
  CREATE INDEX IF NOT EXISTS redeemed_codes_by_code ON redeemed_codes (code);)";

// An empty day or number means that the code has no such limit; the file has a dash there.
struct PromoCode {
  std::string Season;
  std::optional<DateTime> LastDay;
  std::optional<int> Players;
};

struct PromoCodes {
  static constexpr std::string_view File = "promo-codes.txt";

  explicit PromoCodes(const std::filesystem::path& languageFolder) {
    ContentFile file(languageFolder / File);
    for (const auto& line : file.Lines) {
      if (line.Fields.size() != 4) file.Fail(line, "a code has four fields");
      auto& code = ByName[line.Fields[0]];
      code.Season = line.Fields[1];
      if (line.Fields[2] != "-") code.LastDay = DateTime::Parse(line.Fields[2]).value();
      if (line.Fields[3] != "-") code.Players = std::stoi(line.Fields[3]);
    }
  }

  std::map<std::string, PromoCode> ByName;
};

struct Redemption {
  std::string Code;
  Guid RequestId;
};
BOOST_DESCRIBE_STRUCT(Redemption, (), (Code, RequestId))

Wire::PromoCodeResultModel Answer(Result result, std::optional<Wire::PlayerMissionModel> mission = {}) {
  // The result code is the index, so the names must stay in the order of the enumeration's values.
  static constexpr const char* Names[] = {"Unknown", "Invalid", "Expired", "Ok", "AlreadyUsed", "LimitExceeded"};
  return {.Type = result == Result::Invalid ? "" : "SeasonalMission",
          .ResultCode = result,
          .ResultCodeText = Names[int(result)],
          .RedeemedMission = std::move(mission)};
}

// If the request that has redeemed the code is repeated, it gets the same answer.
Result Judge(const Call& call, const Player& player, const PromoCode& code, const Redemption& sent) {
  auto earlier = call.Database.Value<Guid>("SELECT request FROM redeemed_codes WHERE player = ? AND season = ?",
                                           player.Id, code.Season);
  // This comes before the checks of the day and the limit, so a repeated request still gets its
  // mission when the code has expired or been used up since.
  if (earlier) return earlier == sent.RequestId ? Result::Ok : Result::AlreadyUsed;
  // The last day itself still counts: a code with 10 March expires when 11 March begins on the
  // local clock.
  if (code.LastDay && call.Now.ToLocal().Date() > *code.LastDay) return Result::Expired;

  int players = *call.Database.Value<int>("SELECT count(*) FROM redeemed_codes WHERE code = ?", sent.Code);
  // With a limit of 100, the hundredth player finds 99 redemptions and is accepted, and the next
  // one finds 100 and is not.
  return code.Players && players >= *code.Players ? Result::LimitExceeded : Result::Ok;
}

Wire::PromoCodeResultModel Redeem(const Call& call, const Player& player, const Redemption& typed) {
  // Case and spaces don't matter: "ab c1" becomes "ABC1". A code in the file must therefore be in
  // capitals and without spaces to be found.
  Redemption sent{Culture::Invariant().Upper(typed.Code), typed.RequestId};
  std::erase(sent.Code, ' ');
  const auto& codes = call.Content.Load<PromoCodes>(call.Content.LanguageWith(PromoCodes::File, call.Language)).ByName;
  auto found = codes.find(sent.Code);
  if (found == codes.end()) return Answer(Result::Invalid);

  const auto& code = found->second;
  if (auto result = Judge(call, player, code, sent); result != Result::Ok) return Answer(result);
  auto mission = Seasons(call, player).Start(code.Season);
  // Start returns nothing for an unknown season or one that belongs to a month. This is checked
  // before the insert, so the code isn't recorded as used.
  if (!mission) return Answer(Result::Invalid);

  // When a request is repeated the row is already there, and ignoring the insert keeps it.
  call.Database.Run("INSERT OR IGNORE INTO redeemed_codes (player, season, code, request) VALUES (?, ?, ?, ?)",
                    player.Id, code.Season, sent.Code, sent.RequestId);
  return Answer(Result::Ok, std::move(mission));
}

}

void RegisterPromoCodes(Registry& registry) {
  registry.AddTables(Tables);
  registry.Add(Wire::MirelApiEndpoint.PromoCodeRedeem, Redeem);
}

}
