/*
 * Supplies the texts and pictures of the tutorials that explain the menus. GetMenuTutorialData
 * picks the title, icon, colour and steps for a type, and the step functions pair a text with a
 * function that draws its picture. Nothing is drawn at that point: the drawing functions run
 * later, with the builder of the panel. They share a few helpers for rows of cards, progressions
 * and five-part progress, so a change to a helper shows in several tutorials.
 */
#include "mirel/widgets/tutorial/MenuTutorials.h"

#include "mirel/widgets/tutorial/TutorialPictures.h"
#include "pelto/design/DsButton.h"
#include "pelto/design/DsImage.h"
#include "pelto/text/TextKeys.h"

namespace Mirel::Tutorial {

namespace {

using Icons = std::initializer_list<std::string_view>;

// Returns the card in the middle.
Node& AddCards(Builder& picture, Icons icons) {
  auto row = AddCenteredRow(picture);
  for (auto icon : icons) row.Child("Card", {.Width = 124, .Height = 124}).Boxed("card-press").Icon(icon, 80);
  // Three icons give index 1, the true middle; four would give index 2, right of the centre. The
  // list must not be empty.
  return *row.Here.Children()[icons.size() / 2];
}

void AddProgression(Builder& picture, Icons icons) {
  auto row = AddCenteredRow(picture, 4);
  for (auto icon : icons) {
    // The row is empty only before the first icon, so arrows stand between icons and not at the
    // ends. Three icons make five children: icon, arrow, icon, arrow, icon.
    if (!row.Here.Children().empty()) row.Icon("arrow-right", 30, "soft");
    // Three icons at 120 with two arrows at 30 take 420 before spacing; two at 170 with one arrow
    // take 370.
    row.Icon(icon, icons.size() > 2 ? 120 : 170).InheritInk("flame");  // colours only icons without their own colours
  }
}

void AddDayProgress(Builder& picture, std::string_view prize, int solved) {
  AddEmblem(picture, prize);
  auto row = AddCenteredRow(picture);
  // With solved at 3, puzzles 0 to 2 get a tick and 3 and 4 stay plain; 5 fills the row.
  for (int puzzle = 0; puzzle < 5; puzzle++) {
    auto pip = row.Child("Puzzle", {.Width = 48, .Height = 48}).Boxed(puzzle < solved ? "tick" : "pip");
    if (puzzle < solved) pip.Icon("check", 30, "on-brand");
  }
}

void AddBurningDays(Builder& picture, std::string_view flame, int played) {
  AddEmblem(picture, flame);
  auto row = AddCenteredRow(picture);
  for (int day = 0; day < 5; day++) {
    auto box = row.Child("Day", {.Width = 64, .Height = 64}).Boxed("day");
    // An unplayed day keeps its empty box, so the row has five places whatever the count.
    if (day < played) box.Icon("flame", 40);
  }
}

// Takes the builder by value, as BuildPicture does, so it can serve as a step without a lambda.
// The numbers are fixed samples and not the player's own.
void FlameInHeader(Builder picture) {
  auto header = picture.Row({.Height = 88, .Spacing = 9, .Padding = Margins::Of(20, 0), .Stretch = false});
  header.Boxed("card");
  auto flame = header.Pill("flame", "7");
  header.Pill("star", "3");
  header.Gap();
  header.Pill("coin", "300");
  header.Round("gear");
  PointAt(picture, flame.Here);
}

std::vector<TutorialStep> DailySteps() {
  return {
      {TextKey::daily_tutorial_step1_text,
       [](Builder picture) { PointAt(picture, AddCards(picture, {"crossword", "mini", "sudoku"})); }},
      {TextKey::daily_tutorial_step_3, [](Builder picture) { AddDayProgress(picture, "goal-done", 3); }},
      {TextKey::daily_tutorial_step_4, [](Builder picture) { AddDayProgress(picture, "star-gold", 5); }},
      {TextKey::daily_tutorial_step_5, [](Builder picture) { AddEmblem(picture, "badge-calendar"); }},
  };
}

// The steps tell one story in order: the flame starts weak, grows with days played, shrinks, goes
// out and is lit again. The last one shows where it stands in the header.
std::vector<TutorialStep> FlameSteps() {
  return {
      {TextKey::flame_tutorial_step_0, [](Builder picture) { AddBurningDays(picture, "flame-weak", 1); }},
      {TextKey::flame_tutorial_step_1, [](Builder picture) { AddBurningDays(picture, "flame", 2); }},
      {TextKey::flame_tutorial_step_2,
       [](Builder picture) { AddProgression(picture, {"flame-weak", "flame", "flame-strong"}); }},
      {TextKey::flame_tutorial_step_3,
       [](Builder picture) { AddProgression(picture, {"flame", "flame-weak", "flame-out"}); }},
      {TextKey::flame_tutorial_step_4, [](Builder picture) { AddProgression(picture, {"flame-out", "flame"}); }},
      {TextKey::flame_tutorial_step_5, FlameInHeader},
  };
}

std::vector<TutorialStep> BadgesSteps() {
  // No card is pointed at here, so the node that AddCards returns is dropped.
  return {{TextKey::stickers_onboarding_modal_body,
           [](Builder picture) { AddCards(picture, {"badge-flame", "badge-star", "badge-hidden"}); }}};
}

std::vector<TutorialStep> FeedSteps() {
  return {
      {TextKey::social_onboarding_feed_text_1,
       [](Builder picture) {
         // Two calls on the same picture put two rows of cards below each other.
         AddCards(picture, {"avatar-1", "avatar-2", "avatar-3"});
         AddCards(picture, {"level-up", "badge-star", "flame"});
       }},
      {TextKey::social_onboarding_feed_text_2, [](Builder picture) { AddProgression(picture, {"heart-on", "piggy"}); }},
  };
}

}

// Builds the steps anew on each call, so the caller may change or move the result freely.
TutorialData GetMenuTutorialData(MenuTutorialType type) {
  switch (type) {
    case MenuTutorialType::Daily:
      return {.Title = TextKey::daily_tutorial_title, .Icon = "calendar", .Color = "brand", .Steps = DailySteps()};
    case MenuTutorialType::Flame:
      return {.Title = TextKey::flame_tutorial_title, .Icon = "flame", .Color = "flame", .Steps = FlameSteps()};
    case MenuTutorialType::Badges:
      return {
          .Title = TextKey::stickers_onboarding_modal_title, .Icon = "badge", .Color = "brand", .Steps = BadgesSteps()};
    case MenuTutorialType::Feed:
      return {.Title = TextKey::social_onboarding_feed_title, .Icon = "feed", .Color = "brand", .Steps = FeedSteps()};
    case MenuTutorialType::Unknown: break;
  }
  // Reached by Unknown and by a number outside the enum. As the switch has no default, compilers
  // can warn about a new type without a case.
  throw std::logic_error("There is no such menu tutorial.");
}

}
