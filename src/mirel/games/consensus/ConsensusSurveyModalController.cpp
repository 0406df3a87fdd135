/*
 * Shows the survey dialog for a question and sends the player's answer to the survey service. The
 * modal data carries a set-up step that calls Init with the subject and then records the opening;
 * Send later reports the outcome in the dialog.
 */
#include "mirel/games/consensus/ConsensusSurveyModalController.h"

#include "mirel/games/consensus/ConsensusSurveyService.h"
#include "mirel/services/analytics/MirelAnalyticsService.h"
#include "pelto/text/TextKeys.h"
#include "pelto/ui/TextController.h"

namespace Mirel::Consensus {

LegacyModalSceneData ConsensusSurveyModal(ConsensusSurveyModalController::Subject subject, Action onClose) {
  auto setUp = [=](ConsensusSurveyModalController& dialog) {
    dialog.Init(subject, onClose);
    auto& analytics = dialog.Scene->GetService<Analytics::MirelAnalyticsService>();
    analytics.consensus_survey_tooltip_clicked(subject.Language, subject.Country);
  };
  return {"ConsensusSurveyModal", ConsensusSurveyModalTemplate, setUp};
}

void ConsensusSurveyModalController::Init(Subject subject, Action onClose) {
  subject_ = std::move(subject);
  QuestionText->SetText(subject_.Question);
  BindButtons(std::move(onClose));
}

Task<> ConsensusSurveyModalController::Send(std::string answer) {
  auto& analytics = Scene->GetService<Analytics::MirelAnalyticsService>();
  // The button stays off during the request, so a second press can't send the answer twice.
  sendButton_->SetInteractable(false);
  auto response = co_await Scene->GetService<ConsensusSurveyService>().SendSurvey(answer);
  if (response.Data == SurveyPuzzleResult::Valid)
    analytics.consensus_survey_modal_answered(subject_.Language, subject_.Country);
  // The dialog may have been closed during the wait, and its controls must then be left alone.
  if (Gone()) co_return;

  sendButton_->SetInteractable(true);
  if (response.Data == SurveyPuzzleResult::Valid) co_return ShowValidFeedback();
  // A reply that isn't Valid and a failed request get different messages. The button is on again
  // by now, so the player can retry.
  ShowFailure(response.Ok() ? TextKey::consensus_survey_failed : TextKey::report_puzzle_failed_back);
}

}
