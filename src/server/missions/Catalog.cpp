/*
 * Reads the missions and seasons of one content folder and finds seasons and badges in them by
 * name. Each line has seven fields, and a bad one is reported through `Fail` with its line. A
 * mission's goals are consecutive lines with the same name.
 */
#include "server/missions/Catalog.h"

#include "platform/text/Numbers.h"
#include "server/content/Content.h"
#include "server/content/ContentFile.h"

namespace Server {

namespace {

using Line = ContentFile::Line;
constexpr std::size_t FieldCount = 7;

// Accepts whole numbers from 0 up. The code relies on `Fail` not returning, since the number is
// used right after it.
int NumberIn(const ContentFile& file, const Line& line, std::size_t field) {
  const auto& text = line.Fields[field];
  auto number = ReadNumber<int>(text);
  if (!number || *number < 0) file.Fail(line, text + " is no amount");
  return *number;
}

std::vector<Mission> ReadMissions(const ContentFile& file) {
  std::vector<Mission> missions;
  for (const auto& line : file.Lines) {
    if (line.Fields.size() != FieldCount) file.Fail(line, "a goal has seven fields");
    const auto& name = line.Fields[0];
    // Only the last mission is compared, so the lines of one mission must stand together. Whether
    // it is secret is decided by its first line.
    if (missions.empty() || missions.back().Name != name)
      missions.push_back({.Name = name, .Secret = line.Fields[1] == "secret"});

    auto& goals = missions.back().Goals;
    int amount = NumberIn(file, line, 2);
    // Amounts must rise strictly, starting above 0: 5, 10, 10 fails at the third line.
    // `FixedMissions` relies on this, because it claims goals in order.
    if (amount <= (goals.empty() ? 0 : goals.back().Amount)) file.Fail(line, "the goals of a mission must rise");

    // The first goal of "owl" gets the badge "owl-1" with "owl.svg", the second "owl-2" with
    // "2/owl.svg".
    auto rank = goals.size() + 1;
    Badge badge{.Identifier = fmt::format("{}-{}", name, rank),
                .Name = line.Fields[5],
                .Description = line.Fields[6],
                .Picture = rank == 1 ? name + ".svg" : fmt::format("{}/{}.svg", rank, name)};
    goals.push_back({amount, NumberIn(file, line, 3), NumberIn(file, line, 4), std::move(badge)});
  }
  return missions;
}

Season ReadSeason(const ContentFile& file, const Line& line) {
  using enum Wire::SeasonalMissionType;
  static const std::map<std::string, Wire::SeasonalMissionType> types{
      {"common", Common}, {"special", Special}, {"code", Influencer}};
  if (line.Fields.size() != FieldCount) file.Fail(line, "a season has seven fields");
  // Checked first, because `at` would throw an error that doesn't name the line.
  if (!types.contains(line.Fields[2])) file.Fail(line, "a season is common, special or code");

  const auto& name = line.Fields[0];
  // A season has no field for XP, so its goal keeps 0.
  return {.Name = name,
          .Month = NumberIn(file, line, 1),
          .Type = types.at(line.Fields[2]),
          .Goal = {.Amount = NumberIn(file, line, 3),
                   .Coins = NumberIn(file, line, 4),
                   .Badge = {name, line.Fields[5], line.Fields[6], name + ".svg"}}};
}

}

MissionCatalog::MissionCatalog(const std::filesystem::path& folder)
    : Missions(ReadMissions(ContentFile(folder / "missions.txt"))) {
  ContentFile seasons(folder / "seasons.txt");
  for (const auto& line : seasons.Lines) Seasons.push_back(ReadSeason(seasons, line));
}

const MissionCatalog& MissionCatalog::Of(const Call& call) {
  return call.Content.Load<MissionCatalog>(call.Content.LanguageWith("missions.txt", call.Language));
}

const Season* MissionCatalog::FindSeason(std::string_view name) const {
  // The pointer leads into `Seasons` and holds only while the catalog lives unchanged.
  auto found = std::ranges::find(Seasons, name, &Season::Name);
  return found == Seasons.end() ? nullptr : &*found;
}

// A month's badge has the name of its season and its year: "march-2027".
std::optional<Badge> MissionCatalog::FindBadge(std::string_view identifier) const {
  for (const auto& mission : Missions)
    for (const auto& goal : mission.Goals)
      if (goal.Badge.Identifier == identifier) return goal.Badge;

  // "march-2027" is looked up as "march", and an identifier without a hyphen as a whole. A season
  // whose own name had a hyphen would not be found.
  const auto* season = FindSeason(identifier.substr(0, identifier.find('-')));
  if (!season) return {};
  auto badge = season->Goal.Badge;
  // Puts the full identifier back, because the catalog's badge carries no year.
  badge.Identifier = identifier;
  return badge;
}

}
