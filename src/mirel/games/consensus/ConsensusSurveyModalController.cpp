#include "mirel/games/consensus/ConsensusSurveyModalController.h"

#include "mirel/games/consensus/ConsensusSurveyService.h"
#include "mirel/services/analytics/MirelAnalyticsService.h"
#include "mirel/widgets/controls/FeedbackController.h"
#include "mirel/widgets/dialogs/DialogPanel.h"
#include "pelto/ui/TextController.h"
#include "platform/ui/TextField.h"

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
  onClose_ = std::move(onClose);
  Parts.QuestionText->SetText(subject_.Question);
  Parts.CloseButton->SetClick([this] { CloseThen(onClose_); });
  Parts.SendButton->SetClick([this] {
    if (!sending_ || sending_->Done()) sending_ = Send(Parts.FeedbackInput->Text());
  });
  Parts.FeedbackInput->CharacterLimit = LengthLimit;
  Parts.FeedbackInput->OnTextChanged.Subscribe(*this, [this](const std::string& text) { UpdateCounter(text); });
  UpdateCounter("");
}

void ConsensusSurveyModalController::DidShow() { Parts.FeedbackInput->Select(); }

void ConsensusSurveyModalController::UpdateCounter(const std::string& text) {
  auto length = std::ssize(ToCodePoints(text));
  Parts.CharLimitText->SetText(fmt::format("{}/{}", length, LengthLimit));
  Parts.CharLimitText->SetColor(DsColorComponent(length < LengthLimit ? "soft" : "flame"));
}

Task<> ConsensusSurveyModalController::Send(std::string answer) {
  auto& analytics = Scene->GetService<Analytics::MirelAnalyticsService>();
  Parts.SendButton->SetInteractable(false);
  auto response = co_await Scene->GetService<ConsensusSurveyService>().SendSurvey(answer);
  if (response.Data == SurveyPuzzleResult::Valid)
    analytics.consensus_survey_modal_answered(subject_.Language, subject_.Country);
  if (Gone()) co_return;

  Parts.SendButton->SetInteractable(true);
  if (response.Data != SurveyPuzzleResult::Invalid) co_return ShowValidFeedback();
  Parts.Toast->ShowFeedback(TextKey::consensus_survey_failed, 2, FeedbackViewColor::Red);
  Parts.FeedbackInput->Select();
}

void ConsensusSurveyModalController::ShowValidFeedback() {
  Parts.Toast->ForceHide();
  Parts.Icon->Set("check", "ok");
  Parts.Form->SetActive(false);
  Parts.ConfirmationText->SetActive(true);
  Parts.SendButton->SetLabel(TextKey::ok_label);
  Parts.SendButton->SetClick([this] { CloseThen(onClose_); }, /*force=*/true);
}

}
