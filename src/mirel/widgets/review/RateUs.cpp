/*
 * Asks the player for a rating and, after a no, for a written comment. RateUs hands two follow-ups
 * to the first dialog, where Bind gives each button its answer and its follow-up. The feedback
 * dialog sends its text to ReviewService and then closes.
 */
#include "mirel/widgets/review/RateUs.h"

#include "mirel/services/analytics/MirelAnalyticsService.h"
#include "mirel/services/review/ReviewService.h"
#include "mirel/widgets/loading/ShowLoading.h"
#include "platform/ui/TextField.h"

namespace Mirel::Dialogs {

using Review::ReviewService;

LegacyModalSceneData RateUs(IGenericSceneManager& screen) {
  // The follow-ups run after the dialog has closed, so they hold a reference to the screen that
  // was passed in and use nothing of the dialog.
  auto review = [screen = Ref(screen)] { screen->GetService<ReviewService>().ShowInAppNativeReview(); };
  auto askWhy = [screen = Ref(screen)] { screen->LegacyPushOverlay(RateUsFeedback()); };
  return {"RateUsModal", RateUsModalTemplate, [=](RateUsModalController& dialog) { dialog.Init(review, askWhy); }};
}

LegacyModalSceneData RateUsFeedback() {
  return {"RateUsFeedbackModal", RateUsFeedbackModalTemplate,
          [](RateUsFeedbackModalController& dialog) { dialog.Init(); }};
}

void RateUsModalController::Init(Action onAgree, Action onDecline) {
  Bind(*OkButton, "Yes", std::move(onAgree));
  Bind(*CancelButton, "No", std::move(onDecline));
  Bind(*CloseButton, "Close", nullptr);
}

void RateUsModalController::Bind(ButtonController& button, std::string answer, Action then) {
  button.SetSingleClick([=, this] {
    // The event goes out when a button is clicked and carries the answer, also for "Close", which
    // has no follow-up.
    Scene->GetService<Analytics::MirelAnalyticsService>().modal_rate_us_appeared(answer);
    CloseThen(then);
  });
}

void RateUsFeedbackModalController::Init() {
  OkButton->SetSingleClick([this] { Send().Detach(); });
  CloseButton->SetClick([this] { Close(); });
}

void RateUsFeedbackModalController::DidShow() { FeedbackInput->Select(); }

Task<> RateUsFeedbackModalController::Send() {
  auto& reviews = Scene->GetService<ReviewService>();
  auto text = FeedbackInput->Text();
  (void)co_await Loading::ShowLoading(
      Scene->GetApplication(), [&] { return reviews.SendFeedback(text); }, /*canCancel=*/true);
  // The result is ignored, so the dialog closes whether the text was sent or not, unless it has
  // already gone during the wait.
  if (!Gone()) Close();
}

}
