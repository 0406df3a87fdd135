#include "mirel/widgets/dialogs/GiveUp.h"

#include "mirel/services/puzzle/GameFacts.h"
#include "mirel/services/puzzle/GameStatisticsService.h"
#include "mirel/widgets/controls/Texts.h"

namespace Mirel::Dialogs {

BasicModalController::Content GiveUpContent(PuzzleType type, int winSequence) {
  std::string game(FactsOf(type).Name);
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
    auto& statistics = dialog.Scene->GetService<Puzzle::GameStatisticsService>().CurrentStatistics;
    auto content = GiveUpContent(type, statistics.GetGameStatistic(type).Streak);
    content.Ok.OnClick = [&dialog, onProceed] { dialog.CloseThen(onProceed); };
    content.Cancel.OnClick = [&dialog, onCancel] { dialog.CloseThen(onCancel); };
    content.OnDismiss = [&dialog, onCancel](bool) { dialog.CloseThen(onCancel); };
    dialog.Init(std::move(content));
  };
  return {"GiveUpModal", BasicModalTemplate, setUp};
}

}
