/*
 * Builds the panel for choosing a kind of puzzle and hands its nodes to the controller through
 * `Parts`. The template first adds the controller to a layer that fills the screen, then the
 * backdrop, then a sheet at the bottom with heading, statistics and three buttons. Titles and
 * numbers start empty or at 0 and get their real values from the controller later. The helpers
 * share the one controller, so it must exist before they run.
 */
#include "mirel/screens/home/picker/ModalityButtonController.h"
#include "mirel/screens/home/picker/SelectModalityController.h"
#include "mirel/widgets/controls/FeedbackController.h"
#include "mirel/widgets/controls/KeyedButton.h"
#include "mirel/widgets/controls/RingBarView.h"
#include "mirel/widgets/dialogs/OverlayVfx.h"
#include "pelto/design/DsImage.h"
#include "pelto/design/DsImageSolid.h"
#include "pelto/text/TextKeys.h"
#include "pelto/ui/TextController.h"
#include "platform/layout/Fitters.h"

namespace Mirel::Home {

namespace {

void AddBackdrop(Builder& layer, SelectModalityController& picker) {
  auto scrim = layer.Filling("Scrim").Boxed("scrim");
  // The scrim is just drawn. Presses on the backdrop belong to the clear control below, which
  // fills the same layer.
  scrim.Here.Find<DsImageSolid>()->CatchesPointer = false;
  picker.Parts.Overlay = scrim.Add<Dialogs::OverlayVfx>();

  auto& area = layer.Pressable("Clear").Control();
  area.Place().Fill();
  picker.Parts.OverlayClickArea = Clickable("Backdrop", area);
}

// The sheet hangs on the bottom edge and spans the full width plus 6. With the pivot in the
// middle, 3 units stick out on the left and on the right, and the offset of -3 pushes the bottom
// edge out as far.
Builder AddSheet(Builder& layer) {
  auto sheet = layer.Pinned("Sheet", {{0, 0}, {1, 0}}, {6, 0}).Boxed("sheet");
  sheet.Here.Place.SetPivot({0.5f, 0});
  sheet.Here.Place.SetAnchoredPosition({0, -3});
  sheet.Add<Column>(Column::Options{
      .Spacing = 20, .Padding = {.Left = 38, .Right = 38, .Top = 32, .Bottom = 42}, .ExpandWidth = true});
  // The height follows the contents. Since the pivot is at the bottom, a taller sheet grows
  // upwards.
  sheet.Add<ContentFitter>(ContentFitter::Fit::Unchanged, ContentFitter::Fit::Preferred);
  return sheet;
}

void AddHeading(Builder& sheet, SelectModalityController& picker) {
  auto& parts = picker.Parts;
  auto row = sheet.Row({.Spacing = 16, .Stretch = false});
  auto patch = row.Row({.Width = 83, .Height = 83, .Stretch = false}).Boxed("wash");
  // The coloured square comes from `Boxed`, so it can be looked up only after that call.
  parts.GamePatch = *patch.Here.Find<DsImageSolid>();
  parts.GameIcon = patch.Icon("crossword", 58);
  auto words = row.Column({.Grow = 1, .Members = Align::Left});
  parts.Title = words.Text("heading", "");
  parts.Date = words.Text("body", "", {.Height = 30});
  parts.Date->Owner().Name = "Date";
  parts.CloseButton = Clickable("Close", row.Round("close"), {Key::Escape});
}

SelectModalityController::Statistic AddStatistic(Builder& row, std::string name, TextKey caption, const char* color) {
  auto column = row.Column({.Grow = 1, .Spacing = 5, .Stretch = false});
  auto& ring = RingBarView::Add(column, 88, color);
  auto middle = Builder(ring.Owner()).Filling("Middle", 15);
  middle.Add<Column>(Column::Options{.ChildAlignment = Align::Center, .ExpandWidth = true});
  auto& value = middle.Text("heading", "0", {.Height = 36});
  value.Owner().Name = std::move(name);
  column.Text("small", caption);
  // The order must match the fields of `Statistic`: first the ring, then the value.
  return {ring, value};
}

void AddStatistics(Builder& sheet, SelectModalityController& picker) {
  auto& parts = picker.Parts;
  auto row = sheet.Row({.Members = Align::Top, .Stretch = false});
  parts.TotalPlayed = AddStatistic(row, "GamesPlayed", TextKey::select_modality_total_played, "xp");
  parts.WinPercent = AddStatistic(row, "WinPercent", TextKey::select_modality_win_percent, "ok");
  parts.CurrentWin = AddStatistic(row, "WinStreak", TextKey::select_modality_current_streak, "flame");
  parts.BestWin = AddStatistic(row, "BestWinStreak", TextKey::select_modality_best_streak, "coin");
}

}

const Template<SelectModalityController> SelectModalityTemplate = [](Builder& ui) -> SelectModalityController& {
  auto layer = ui.Filling("Picker");
  auto& picker = layer.Add<SelectModalityController>();
  auto& parts = picker.Parts;
  // The backdrop must come before the sheet. Later nodes lie above earlier ones, so in the other
  // order the click area would cover the buttons.
  AddBackdrop(layer, picker);

  auto sheet = AddSheet(layer);
  // The effect sits on the sheet and not on the layer, so the scrim keeps its own effect.
  picker.Vfx = sheet.Add<Dialogs::ModalVfx>();
  AddHeading(sheet, picker);
  AddStatistics(sheet, picker);
  parts.DailyButton = ModalityButtonController::Add(sheet, "Regular", {"primary", "on-brand"});
  parts.HardModeButton = ModalityButtonController::Add(sheet, "Hard", {"hard", "on-brand"});
  parts.UnlimitedButton = ModalityButtonController::Add(sheet, "Unlimited", {"ghost", "ink"});
  parts.Feedback = FeedbackController::Add(layer, Anchors::At(0.5f, 0), {0, 600});
  return picker;
};

}
