/*
 * Puts single widgets on a page to be looked at on their own, with fixed sample values and
 * callbacks that do nothing. Several small builders each add one group, and one preview stacks
 * these groups in a column. The others show text styles, a warning dialog, a tutorial balloon and
 * the start page, whose effect gets its parts by hand before it runs.
 */
#include "drive/previews/Previews.h"
#include "mirel/games/crossword/PuzzleFinishedHolderController.h"
#include "mirel/games/crossword/TooltipController.h"
#include "mirel/screens/home/HomePageVfx.h"
#include "mirel/screens/home/calendar/DailyButtonController.h"
#include "mirel/screens/home/calendar/DailyRewardProgressBarController.h"
#include "mirel/screens/home/cards/PuzzleButtonView.h"
#include "mirel/widgets/coins/PowerUpBalanceView.h"
#include "mirel/widgets/controls/DifficultyStyle.h"
#include "mirel/widgets/controls/FpsCounterController.h"
#include "mirel/widgets/controls/IconView.h"
#include "mirel/widgets/controls/TextProperties.h"
#include "mirel/widgets/controls/TimerBarVfx.h"
#include "mirel/widgets/dialogs/OngoingPuzzleWarning.h"
#include "mirel/widgets/tabs/TabBackground.h"
#include "mirel/widgets/tutorial/TutorialModalView.h"
#include "mirel/widgets/tutorial/TutorialPointerVfx.h"
#include "pelto/design/DsImage.h"
#include "pelto/text/TextKeys.h"
#include "pelto/ui/TextController.h"
#include "wire/puzzle/Crossword.h"

// Previews of widgets that no screen of the game uses.
namespace Drive {

namespace {

using namespace Mirel;

void AddTextStyles(Builder& page) {
  page.Add<Column>(Column::Options{.Spacing = 6, .ChildAlignment = Align::Center, .ExpandWidth = true});
  // Starts at 1, so the style with value 0 is left out, and ends with SmallCopyBold. The values
  // have to be contiguous, and a style added after that one appears only if the bound is moved.
  // The icons below are walked in the same way up to Next.
  for (int type = 1; type <= int(TextStyleType::SmallCopyBold); type++)
    TextProperties::Default().SetStyle(TextStyleType(type), page.Text("body", TextKey::almost_there_modal_title));
}

void AddIcons(Builder& page) {
  auto row = page.Row({.Spacing = 12, .Stretch = false});
  for (int style = 1; style <= int(IconStyleType::Next); style++) IconView::Add(row, 48).SetStyle(IconStyleType(style));

  auto star = row.Child("Star", {48, 48}).Filling("Icon");
  star.Add<DsImage>("star-gold");
  // The effect sits on the same element as the star image, so both belong to one icon.
  star.Add<Home::DailyRewardMilestoneVfx>().Idle();
}

void AddDailyPuzzles(Builder& page) {
  using enum PuzzleStatus;
  auto row = page.Row({.Spacing = 12, .Stretch = false});
  // Three buttons differ only in their middle value, one for each status in the list; the last
  // value stays Empty.
  for (auto status : {NotStarted, Started, Completed})
    Home::PuzzleButtonView::Add(row, 90).Init({PuzzleType::Sudoku, status, Empty});
  Home::DailyButtonController::Add(row).Init(DateTime(2026, 12, 16), [] {});
}

void AddDifficulties(Builder& page) {
  using enum Wire::CrosswordDifficulty;
  auto row = page.Row({.Spacing = 12, .Stretch = false});
  DifficultyTextView::Add(row, TextKey::dificulty_easy_label).ChangeColor(Easy);
  DifficultyTextView::Add(row, TextKey::dificulty_medium_label).ChangeColor(Medium);
  DifficultyTextView::Add(row, TextKey::dificulty_hard_label).ChangeColor(Hard);
}

void AddPowerUpBalance(Builder& page) {
  auto& balance = Coins::PowerUpBalanceView::Add(page);
  balance.Setup(/*initialBalance=*/5, /*remainingBalance=*/4);
  // This changes the balance that Setup has just laid out, so it has to follow that call.
  balance.RemoveLastActive();
  balance.Show();
}

void AddPieces(Builder& page) {
  // The column goes onto the page first, so that it arranges everything added after it. The order
  // of the calls below is the order of the pieces.
  page.Add<Column>(Column::Options{
      .Spacing = 22, .Padding = Margins::All(30), .ChildAlignment = Align::Center, .ExpandWidth = true});
  FpsCounterController::Add(page);
  AddIcons(page);
  AddDailyPuzzles(page);
  AddDifficulties(page);
  AddPowerUpBalance(page);
  TimerBarVfx::Add(page, "brand", {.Height = 20}).ShowTimer(TimeSpan::FromSeconds(6));
  Crossword::TooltipController::Add(page).Show(TextKey::gameplay_tooltip_reveal_letter);
  Crossword::PuzzleFinishedHolderController::Add(page).Init([] {}, [] {});
}

void AddOngoingPuzzle(Builder& page) {
  auto& dialog = AddDialog(page, Dialogs::OngoingPuzzleWarningTemplate);
  dialog.Init(/*hideTime=*/false, "4:37", TextKey::dificulty_medium_label, DifficultyColor::Medium, [] {}, [] {});
}

// The balloon stands directly on the sample screen, without the shade that dialogs get. Its text,
// size and button state are set before it enters.
void AddBalloon(Builder& page) {
  AddBackdrop(page);
  auto& balloon = Tutorial::TutorialModalView::Add(page);
  balloon.SetSize(Tutorial::TutorialModalView::TutorialModalSize::Small);
  balloon.SetButtonEnabled(false);
  balloon.Text->SetTextKey(TextKey::crossword_tutorial_step_3);
  balloon.Enter();
  Tutorial::TutorialPointerVfx::Add(page).Show({0, 1.6f}, /*pointUp=*/false);
}

void AddStartPage(Builder& page) {
  Tabs::BackgroundView::Add(page).Setup(Tabs::TabSelect::Home);
  // The effect is looked up below the page, so the background view must already have been added.
  page.Here.FindBelow<Tabs::BackgroundVfx>()->Show();

  auto layer = page.Filling("StartPage");
  auto& vfx = layer.Add<Home::HomePageVfx>();
  // Every part is pinned to the same default anchor and differs in name, size and offset. The
  // lambda returns a builder, so a caller can draw in the place or just keep its element.
  auto place = [&](std::string name, Vec2 size, Vec2 at) { return layer.Pinned(std::move(name), {}, size, at); };
  vfx.Logo = place("Logo", {200, 200}, {0, 280}).Add<DsImage>("home-on");
  // The two final positions are elements with nothing drawn in them; they only mark a place for
  // the effect.
  vfx.LogoFinalPos = place("LogoFinalPos", {90, 90}, {0, 470}).Here;
  vfx.ButtonFinalPos = place("ButtonFinalPos", {}, {0, -700}).Here;
  vfx.Settings = place("Settings", {60, 60}, {240, 470}).Here;
  Builder(*vfx.Settings).Round("gear");
  for (int i = 0; i < 3; i++) {
    // The offsets are 40, -70 and -180. Steps of 110 leave a gap of 30 between buttons that are 80
    // high.
    auto button = place("Button", {320, 80}, {0, 40.0f - 110 * float(i)});
    button.Button("Primary", TextKey::puzzle_complete_next_unlimited_button).Place().Fill();
    vfx.CenterButtons.emplace_back(button.Here);
  }
  // Runs last, once the logo, the markers, the settings button and all three centre buttons have
  // been handed to the effect.
  vfx.EnterHome();
}

const RegisterPreviews Registered{{"pieces", AddPieces},
                                  {"text-styles", AddTextStyles},
                                  {"ongoing-puzzle", AddOngoingPuzzle},
                                  {"balloon", AddBalloon},
                                  {"start-page", AddStartPage}};

}

}
