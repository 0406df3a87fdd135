/*
 * Asks the player about a play test and sends the answer. Init connects the buttons and shows the
 * progress, Submit sends the choice and the text, and Finish marks the survey as answered and
 * closes the dialog. A failed submission keeps the dialog open, so that the player can try again.
 */
#include "mirel/screens/home/PlayTestOfferSurveyModalController.h"

#include "mirel/services/analytics/EventWords.h"
#include "mirel/services/analytics/MirelAnalyticsService.h"
#include "mirel/services/puzzle/PlayTestOfferService.h"
#include "mirel/widgets/controls/FeedbackController.h"
#include "mirel/widgets/controls/Texts.h"
#include "pelto/loading/LoadingManager.h"
#include "pelto/text/TextKeys.h"
#include "platform/ui/TextField.h"
#include "platform/ui/Toggle.h"

namespace Mirel::Home {

using Analytics::MirelAnalyticsService;
using Puzzle::PlayTestOfferService;
using Survey = PlayTestOfferSurveyModalController;

LegacyModalSceneData PlayTestOfferSurveyModal(Action onClose) {
  return {"PlayTestSurveyOfferModal", PlayTestSurveyOfferModalTemplate, [=](Survey& dialog) { dialog.Init(onClose); }};
}

void Survey::Init(Action onClose) {
  onClose_ = std::move(onClose);
  // Submit is a coroutine and the click can't wait for it, so it is detached.
  Parts.ReportButton->SetClick([this] { Submit().Detach(); });
  Parts.CloseButton->SetClick([this] { Finish(); });

  auto& offer = Scene->GetService<PlayTestOfferService>();
  ShowProgress(offer.GamesPlayed(), offer.GetTotalPuzzles());
  Scene->GetService<MirelAnalyticsService>().modal_feedback_appeared("HomeTabPage", "Home", AnalyticsSubject());
}

void Survey::ShowProgress(int gamesPlayed, int totalPuzzles) {
  Parts.Description->SetText(Filled(TextKey::playtest_feedback_modal_description_title, gamesPlayed, totalPuzzles));
}

// Returns nothing if neither toggle is on. If both were on, the refusal would win, because it is
// tested first.
std::optional<bool> Survey::Choice() const {
  if (Parts.DoNotWantToPlayToggle->IsOn()) return false;
  if (Parts.WantToPlayToggle->IsOn()) return true;
  return std::nullopt;
}

std::string Survey::AnalyticsSubject() const {
  return Analytics::GetPuzzleTypeName(Scene->GetService<PlayTestOfferService>().GetPuzzleType()) + "_playTest";
}

Task<> Survey::Submit() {
  // Keeps a second click from sending the survey twice. Only the failure path below enables the
  // button again, as success closes the dialog.
  Parts.ReportButton->SetInteractable(false);
  auto loading = Scene->GetManager<LoadingManager>().Show();
  auto response = co_await Scene->GetService<PlayTestOfferService>().SendSurvey(Choice(), Parts.FeedbackInput->Text());
  // The dialog may have been destroyed during the request, and then none of its parts may be
  // touched.
  if (Gone()) co_return;

  if (response.Ok()) {
    Scene->GetService<MirelAnalyticsService>().modal_feedback_answered("HomeTabPage", "Home", AnalyticsSubject(),
                                                                       "accept");
    co_return Finish();
  }
  // An Invalid result gets its own message, since the player can correct the answer. Other
  // failures are shown as a server error.
  bool incomplete = response.Data.Result == Puzzle::PlayTestOfferSurveyResult::Invalid;
  auto reason = incomplete ? TextKey::consensus_survey_failed : TextKey::network_error_server_error_message;
  Parts.Toast->ShowFeedback(reason, /*seconds=*/2, FeedbackViewColor::Red);
  Parts.ReportButton->SetInteractable(true);
}

// Used both after a successful submission and by the close button. The service is updated first,
// because `onClose_` may search for the next dialog and ask whether the survey is still due.
void Survey::Finish() {
  Scene->GetService<PlayTestOfferService>().SetPuzzleAnswered();
  CloseThen(onClose_);
}

}
