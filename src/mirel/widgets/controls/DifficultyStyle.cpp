/*
 * Colours a pill by the difficulty of a crossword. ChangeColor takes the difficulty from the
 * server's model through ColorOf to a DifficultyColor, and DifficultyToColor turns that into one
 * of three tokens. The same token then goes to the pill's image and to its text.
 */
#include "mirel/widgets/controls/DifficultyStyle.h"

#include "mirel/services/values/MemberName.h"
#include "pelto/design/DsImageSolid.h"
#include "pelto/ui/TextController.h"
#include "wire/puzzle/Crossword.h"

namespace Mirel {

DsColorComponent DifficultyStyle::DifficultyToColor(DifficultyColor difficulty) {
  switch (difficulty) {
    case DifficultyColor::VeryEasy:
    case DifficultyColor::Easy: return "difficulty-easy";
    case DifficultyColor::Medium: return "difficulty-medium";
    case DifficultyColor::Hard:
    case DifficultyColor::VeryHard: return "difficulty-hard";
    // Unknown leaves the switch here and reaches the throw below.
    default: break;
  }
  throw std::logic_error(fmt::format("Is not possible to convert difficulty '{}' to a color", MemberName(difficulty)));
}

static DifficultyColor ColorOf(Wire::CrosswordDifficulty difficulty) {
  using Wire::CrosswordDifficulty;
  switch (difficulty) {
    // Unknown is passed on rather than rejected, so DifficultyToColor is what throws for it. The
    // throw below is for values outside the enum.
    case CrosswordDifficulty::Unknown: return DifficultyColor::Unknown;
    case CrosswordDifficulty::Easy: return DifficultyColor::Easy;
    case CrosswordDifficulty::Medium: return DifficultyColor::Medium;
    case CrosswordDifficulty::Hard: return DifficultyColor::Hard;
  }
  throw std::invalid_argument("Invalid CrosswordDifficulty");
}

DifficultyTextView& DifficultyTextView::Add(Builder& ui, const Words& text) {
  auto pill = ui.Pill("", text);
  auto& view = pill.Add<DifficultyTextView>();
  view.textView_ = *pill.Here.FindBelow<TextController>();
  return view;
}

void DifficultyTextView::ChangeColor(Wire::CrosswordDifficulty difficulty) {
  // Worked out before anything is painted, so a throw leaves the pill with its old colours.
  auto color = DifficultyStyle::DifficultyToColor(ColorOf(difficulty));
  Find<DsImageSolid>()->SetColor({}, color);
  textView_->SetColor(color);
}

}
