/*
 * Builds a square that shows a game's icon on a ground coloured by the daily status. Add derives
 * all sizes from one number, so 50 gives a patch of 40 and an icon of 30. The icon is a question
 * mark until Init sets the game.
 */
#include "mirel/screens/home/cards/PuzzleButtonView.h"

#include "mirel/services/values/GameFacts.h"
#include "mirel/widgets/controls/DSColor.h"
#include "pelto/design/DsImage.h"

namespace Mirel::Home {

PuzzleButtonView& PuzzleButtonView::Add(Builder& ui, float size) {
  auto ground = ui.Row({.Width = size, .Height = size, .Stretch = false}).Boxed("wash");
  auto& view = ground.Add<PuzzleButtonView>();
  view.statusBg_ = ground.Add<DSColorView>();
  auto patch = ground.Row({.Width = size * 0.8f, .Height = size * 0.8f, .Stretch = false}).Boxed("patch", "card");
  view.gameIcon_ = patch.Icon("question", size * 0.6f);
  return view;
}

void PuzzleButtonView::Init(const Calendar::DailyPuzzleStatus& puzzle) {
  using enum PuzzleStatus;
  gameIcon_->SetSprite(DsImageComponent(FactsOf(puzzle.Type).Name));
  // Only the regular puzzle counts here; hard mode progress doesn't change the colour.
  statusBg_->SetColor(puzzle.DailyStatus == Started     ? ColorName::Sunset
                      : puzzle.DailyStatus == Completed ? ColorName::Grass
                                                        : ColorName::Snow);
}

}
