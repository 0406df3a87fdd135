/*
 * Builds the clue bar, with an arrow on each side of the clue, and fills it for an entry. Add
 * leaves both texts empty and gives the buttons no action, so its caller must attach the clicks
 * and call UpdateHintText whenever the selection changes.
 */
#include "mirel/games/crossword/HintController.h"

#include "mirel/widgets/controls/Texts.h"
#include "pelto/text/TextKeys.h"
#include "pelto/ui/Builder.h"

namespace Mirel::Crossword {

Words NameOfCifra(const CrosswordGrid& grid, const Cifra& cifra) {
  auto key = cifra.IsAcross() ? TextKey::cifra_across_identifier : TextKey::cifra_down_identifier;
  return Filled(key, grid.NumberOf(cifra));
}

HintController& HintController::Add(Builder& tray) {
  constexpr float Height = 90;
  auto row = tray.Row({.Height = Height, .Spacing = 10, .Padding = Margins::Of(10, 0), .Stretch = false});
  auto& bar = row.Named("ClueBar").Boxed("card").Add<HintController>();
  bar.PreviousCifraButton = Clickable("PreviousClue", row.Round("back"));

  // The name and the clue are inside one pressable area, so a press on either reaches
  // HintTextButton.
  auto clue = row.Pressable("Clear", {.Height = Height, .Grow = 1, .Padding = Margins::Of(0, 5)});
  bar.HintTextButton = Clickable("Clue", clue.Control());
  bar.name_ = clue.Text("small", "", {.Color = "brand"});
  bar.name_->Owner().Name = "ClueName";
  bar.hint_ = clue.PlayerText("clue");
  bar.hint_->Owner().Name = "ClueText";

  bar.NextCifraButton = Clickable("NextClue", row.Round("next"));
  return bar;
}

void HintController::UpdateHintText(const CrosswordGrid& grid, const Cifra& cifra) {
  // Both texts are set together, so the bar can't show the name of one entry with the clue of
  // another.
  name_->SetText(NameOfCifra(grid, cifra));
  hint_->SetText(cifra.Hint);
}

}
