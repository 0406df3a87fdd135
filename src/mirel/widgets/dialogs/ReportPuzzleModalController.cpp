/*
 * Sends a player's report about one puzzle. Both ReportPuzzle functions lead to Init, which stores
 * the subject before it binds the buttons, because Send reads the subject.
 */
#include "mirel/widgets/dialogs/ReportPuzzleModalController.h"

#include "mirel/services/analytics/MirelAnalyticsService.h"
#include "mirel/services/puzzle/ReportPuzzleService.h"
#include "pelto/text/TextKeys.h"

namespace Mirel::Dialogs {

LegacyModalSceneData ReportPuzzle(ReportPuzzleModalController::Subject subject, Action onClose) {
  auto setUp = [=](ReportPuzzleModalController& dialog) { dialog.Init(subject, onClose); };
  return {"ReportPuzzleModal", ReportPuzzleModalTemplate, setUp};
}

// Copies the five values out of the puzzle, so the dialog doesn't need it afterwards.
LegacyModalSceneData ReportPuzzle(const BasePuzzle& puzzle, Action onClose) {
  return ReportPuzzle({puzzle.PuzzleId, puzzle.Type(), puzzle.PuzzlePlayMode, puzzle.Date, puzzle.Language}, onClose);
}

void ReportPuzzleModalController::Init(Subject subject, Action onClose) {
  subject_ = std::move(subject);
  BindButtons(std::move(onClose));
}

Task<> ReportPuzzleModalController::Send(std::string text) {
  auto& reports = Scene->GetService<Puzzle::ReportPuzzleService>();
  auto& analytics = Scene->GetService<Analytics::MirelAnalyticsService>();
  auto category = Puzzle::CategoryOf(subject_.PlayMode);
  auto response = co_await reports.SendReport(text, subject_.PuzzleId, subject_.Type, category, subject_.Date);

  bool sent = response.Ok() && response.Data == Puzzle::ReportPuzzleResult::Valid;
  // Comes before the Gone check, so an accepted report is counted even if the dialog was closed
  // during the request.
  if (sent) analytics.ReportContent(subject_.Type, subject_.PuzzleId, subject_.Language, category, text);
  // From here on the code changes what the dialog shows, which makes sense only while it exists.
  if (Gone()) co_return;
  if (sent) co_return ShowValidFeedback();

  bool tooShort = response.Data == Puzzle::ReportPuzzleResult::Invalid;
  ShowFailure(tooShort ? TextKey::report_puzzle_failed : TextKey::report_puzzle_failed_back);
}

}
