#include "mirel/widgets/dialogs/ReportPuzzleModalController.h"

#include "mirel/services/analytics/MirelAnalyticsService.h"
#include "mirel/services/puzzle/ReportPuzzleService.h"
#include "mirel/widgets/controls/FeedbackController.h"
#include "mirel/widgets/dialogs/DialogPanel.h"
#include "pelto/ui/TextController.h"
#include "platform/ui/TextField.h"

namespace Mirel::Dialogs {

LegacyModalSceneData ReportPuzzle(ReportPuzzleModalController::Subject subject, Action onClose) {
  auto setUp = [=](ReportPuzzleModalController& dialog) { dialog.Init(subject, onClose); };
  return {"ReportPuzzleModal", ReportPuzzleModalTemplate, setUp};
}

LegacyModalSceneData ReportPuzzle(const BasePuzzle& puzzle, Action onClose) {
  return ReportPuzzle({puzzle.PuzzleId, puzzle.Type(), puzzle.PuzzlePlayMode, puzzle.Date, puzzle.Language}, onClose);
}

void ReportPuzzleModalController::Init(Subject subject, Action onClose) {
  subject_ = std::move(subject);
  onClose_ = std::move(onClose);
  IsDisposableModal = false;

  Parts.CloseButton->SetClick([this] { CloseThen(onClose_); });
  Parts.OkButton->SetClick([this] {
    if (!sending_ || sending_->Done()) sending_ = SendReport(Parts.FeedbackInput->Text());
  });
}

void ReportPuzzleModalController::DidShow() { Parts.FeedbackInput->Select(); }

Task<> ReportPuzzleModalController::SendReport(std::string text) {
  auto& reports = Scene->GetService<Puzzle::ReportPuzzleService>();
  auto& analytics = Scene->GetService<Analytics::MirelAnalyticsService>();
  auto category = Puzzle::CategoryOf(subject_.PlayMode);
  auto response = co_await reports.SendReport(text, subject_.PuzzleId, subject_.Type, category, subject_.Date);

  bool sent = response.Ok() && response.Data == Puzzle::ReportPuzzleResult::Valid;
  if (sent) analytics.ReportContent(subject_.Type, subject_.PuzzleId, subject_.Language, category, text);
  if (Gone()) co_return;
  if (sent) co_return ShowValidFeedback();

  bool tooShort = response.Data == Puzzle::ReportPuzzleResult::Invalid;
  auto reason = tooShort ? TextKey::report_puzzle_failed : TextKey::report_puzzle_failed_back;
  Parts.Toast->ShowFeedback(reason, 2, FeedbackViewColor::Red);
  Parts.FeedbackInput->Select();
}

void ReportPuzzleModalController::ShowValidFeedback() {
  Parts.Toast->ForceHide();
  Parts.Icon->Set("check", "ok");
  Parts.Form->SetActive(false);
  Parts.ConfirmationText->SetActive(true);
  Parts.OkButton->SetLabel(TextKey::ok_label);
  Parts.OkButton->SetClick([this] { CloseThen(onClose_); }, true);
}

}
