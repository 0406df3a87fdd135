/*
 * Asks whether the player wants to give up a puzzle, and names the winning streak that is at
 * stake. The content is made apart from the dialog, from a game and a number alone.
 */
#include "mirel/widgets/dialogs/GiveUp.h"

#include "mirel/services/statistics/GameStatisticsService.h"
#include "mirel/services/values/GameFacts.h"
#include "mirel/widgets/controls/Texts.h"
#include "pelto/text/TextKeys.h"

namespace Mirel::Dialogs {

BasicModalController::Content GiveUpContent(PuzzleType type, int winSequence) {
  std::string game(FactsOf(type).Name);
  // A streak of 3 is filled into the first text; 1 and 0 both get the second text, which takes no
  // number.
  auto message = winSequence > 1 ? Filled(TextKey::modal_give_up_text_morethantwo, winSequence)
                                 : Words(TextKey::modal_give_up_text_lessthanone);
  return {.Icon = game + "-plain",
          .Color = game,
          .Title = TextKey::modal_give_up_title,
          .Message = message,
          .Ok = {TextKey::modal_give_up_confirm_button},
          .Cancel = {TextKey::cancel_label},
          .Destructive = true};
}

LegacyModalSceneData GiveUp(PuzzleType type, Action onCancel, Action onProceed) {
  auto setUp = [=](BasicModalController& dialog) {
    // Read during setup, when Scene is already set, so the streak is the one at the time the
    // dialog loads.
    auto& statistics = dialog.Scene->GetService<Puzzle::GameStatisticsService>().CurrentStatistics;
    // Ask takes the OK action first, whereas GiveUp takes onCancel first.
    dialog.Ask(GiveUpContent(type, statistics.GetGameStatistic(type)->CurrentWinSequence), onProceed, onCancel);
  };
  return {"GiveUpModal", BasicModalTemplate, setUp};
}

}
