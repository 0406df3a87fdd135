/*
 * Fills the profile page with the data of one player. SetProfileInfo sets the fixed texts and
 * decides which sections are visible; then the badges and streaks are cleared and built again, so
 * the same page can show one player after another. The helper functions turn the profile into
 * cards and texts and keep nothing between calls.
 */
#include "mirel/screens/social/players/ProfileController.h"

#include "mirel/screens/social/Looks.h"
#include "mirel/services/values/GameFacts.h"
#include "mirel/widgets/controls/Texts.h"
#include "mirel/widgets/missions/BadgeIconController.h"
#include "pelto/text/TextKeys.h"
#include "platform/device/Outside.h"

namespace Mirel::Social {

namespace {

constexpr std::size_t StreaksInRow = 3;

// Icon doesn't own its text, so the name to which it points must outlive the card.
struct StreakCard {
  TextKey Title{};
  std::string_view Icon;
  int Streak = 0;
};

// Returns the streak of the flame, followed by those of the games that this version knows, in their usual order.
std::vector<StreakCard> StreaksOf(const FullProfile& profile) {
  std::vector<StreakCard> cards{{TextKey::flame_tutorial_title, "flame", profile.ChamaStats.Streak}};
  // The outer loop goes through the known games, so the cards follow that order whatever the order
  // of the stats. Stats for an unknown game match nothing and are left out, and a game without
  // stats gets no card. The flame is added before the loop, so the result is never empty.
  for (auto& game : AllGameFacts())
    for (auto& stats : profile.PuzzleProfileStats.GameModesV2)
      if (stats.GameMode == game.Type) cards.push_back({game.Title, game.Name, stats.Streak});
  return cards;
}

void AddStreakCard(Builder& row, const StreakCard& streak) {
  // The flame card is recognised by its icon name. This decides its panel, its caption and its
  // color.
  bool isFlame = streak.Icon == "flame";
  Stack stack{.Grow = 1, .Spacing = 6, .Padding = Margins::Of(14, 11), .Members = Align::TopLeft};
  auto card = row.Panel(isFlame ? "card-flame" : "card", stack).Named("Streak");
  card.Text("pill", streak.Title, {.Height = 26});

  auto foot = card.Row({.Stretch = false});
  auto figure = foot.Column({.Grow = 1, .Members = Align::Left});
  figure.Text("tiny", isFlame ? Words(TextKey::flame_days_burning) : Filled(TextKey::header_streak, ""));
  // Zero is tested first, so a streak of 0 is faint on the flame card too. A streak of 5 has the
  // color "flame" on that card and "ink" on the card of a game.
  auto* color = streak.Streak == 0 ? "faint" : isFlame ? "flame" : "ink";
  figure.Text("title", std::to_string(streak.Streak), {.Color = color, .Height = 44});
  foot.Icon(streak.Icon, 54);
}

void AddBadge(Builder& row, const Wire::PlayerBadgeModel& badge) {
  auto cell = row.Column({.Width = 124, .Spacing = 4, .Stretch = false}).Named("Badge");
  Missions::BadgeIconController::Add(cell, 80).Init(Missions::Badge::From(badge));
  cell.PlayerText("tag", badge.Name, {.Width = 118, .Height = 22});
}

std::string PlaceOf(const FullProfile& profile) {
  // Without a country the language stands alone, with no separator before it.
  if (profile.Country.empty()) return profile.LanguageName;
  return fmt::format("{}  ·  {}", profile.Country, profile.LanguageName);
}

}

void ProfileController::SetProfileInfo(const FullProfile& profile, bool withFriends) {
  Parts.MainInfo.SetProfileInfo(profile);
  Parts.Place->SetText(PlaceOf(profile));
  Parts.Level->SetText(std::to_string(profile.Level));
  Parts.Followers.Number->SetText(std::to_string(profile.Followers));
  Parts.Following.Number->SetText(std::to_string(profile.Followees));
  Parts.Counters->SetActive(withFriends);
  // The section is also hidden if there are no badges, so that its heading doesn't stand above an
  // empty shelf.
  Parts.BadgesSection->SetActive(withFriends && !profile.Badges.empty());

  auto& url = profile.VerifiedUrl;
  // Being verified isn't enough: the button is shown only if there is also a web address to open.
  // An empty address fails both tests.
  Parts.VerifiedButton->SetActive(profile.Verified && (url.starts_with("https://") || url.starts_with("http://")));
  // The handler is set again for each profile, and it keeps its own copy of the address because
  // the profile may be gone at the time of the click.
  Parts.VerifiedButton->SetClick([url] { Outside::Open(url); }, /*force=*/true);
  ShowBadges(profile);
  ShowStreaks(profile);
}

void ProfileController::ShowBadges(const FullProfile& profile) {
  Parts.TotalBadges->SetText(Filled(TextKey::profile_badges_amount, profile.TotalBadges));
  // The badges of the previous profile are removed first; otherwise the new ones would be added
  // after them.
  Parts.Badges->DestroyChildren();
  Parts.Badges->BuildBelow([&] {
    Builder row(*Parts.Badges);
    for (auto& badge : profile.Badges) AddBadge(row, badge);
  });
}

void ProfileController::ShowStreaks(const FullProfile& profile) {
  auto cards = StreaksOf(profile);
  Parts.Streaks->DestroyChildren();
  Parts.Streaks->BuildBelow([&] {
    // Each pass builds one row of three places, and gaps fill the places that have no card. With 5
    // cards, `first` is 0 and then 3: the second row gets cards 3 and 4, and a gap for index 5.
    for (std::size_t first = 0; first < cards.size(); first += StreaksInRow) {
      auto row = Builder(*Parts.Streaks).Row({.Spacing = CardGap});
      for (auto index = first; index < first + StreaksInRow; index++)
        if (index < cards.size())
          AddStreakCard(row, cards[index]);
        else
          row.Gap();
    }
  });
}

}
