/*
 * Fills the banner with the puzzle's icon, its title and a subtitle that depends on the play mode.
 */
#include "mirel/widgets/header/HeaderBannerController.h"

#include "mirel/services/locale/DateWords.h"
#include "mirel/services/values/GameFacts.h"
#include "mirel/widgets/controls/Texts.h"
#include "pelto/design/DsImage.h"
#include "pelto/text/TextKeys.h"

namespace Mirel {

namespace {

std::string SubtitleOf(PuzzlePlayMode mode, DateTime date) {
  switch (mode) {
    case PuzzlePlayMode::DailyRegular: return DayAndMonth(date);
    // The label for hard puzzles comes before the date, joined by a dot, so both daily modes show
    // the day.
    case PuzzlePlayMode::DailyHard: return Words(TextKey::dificulty_hard_label) + " · " + DayAndMonth(date);
    case PuzzlePlayMode::Unlimited: return Words(TextKey::header_unlimited);
    // An empty subtitle makes Init hide the line.
    default: return "";
  }
}

}

void HeaderBannerController::Init(PuzzleType type, PuzzlePlayMode mode, DateTime date) {
  auto& game = FactsOf(type);
  Icon->SetSprite(DsImageComponent(game.Name));
  Title->SetTextKey(game.Title);
  SetTextOrHide(*Subtitle, SubtitleOf(mode, date));
  if (mode == PuzzlePlayMode::DailyHard) Subtitle->SetColor("hard");
}

}
