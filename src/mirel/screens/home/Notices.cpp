/*
 * Describes three simple dialogs that share one template. Each description carries a setup
 * function that fills the controller once the dialog exists. The texts and icons come from
 * separate functions without click actions, so setup must add those actions before it passes the
 * content to Init.
 */
#include "mirel/screens/home/Notices.h"

#include "mirel/services/analytics/MirelAnalyticsService.h"
#include "pelto/text/TextKeys.h"

namespace Mirel::Home {

using Dialogs::BasicModalController, Dialogs::BasicModalTemplate;

BasicModalController::Content OldUsersContent() {
  return {.Icon = "party",
          .Title = TextKey::old_players_return_modal_title,
          .Message = TextKey::old_players_return_modal_text,
          .Ok = {TextKey::old_players_return_modal_button}};
}

LegacyModalSceneData OldUsersTutorial() {
  auto setUp = [](BasicModalController& dialog) { dialog.Init(OldUsersContent()); };
  return {"OldPlayersModal", BasicModalTemplate, setUp};
}

BasicModalController::Content DailyGoalContent() {
  return {.Icon = "goal-done",
          .Color = "coin",
          .Title = TextKey::daily_goal_modal_title_completed,
          .Message = TextKey::daily_tutorial_modal_daily_goal,
          .Ok = {TextKey::daily_tutorial_confirm_button}};
}

LegacyModalSceneData DailyGoalAchievedTutorial(Action onClose) {
  // `onClose` is captured by value, because setup runs after this function has returned.
  auto setUp = [onClose](BasicModalController& dialog) {
    auto close = [&dialog, onClose] {
      // The action runs while the dialog still exists; closing comes last.
      onClose();
      dialog.Close();
    };
    auto content = DailyGoalContent();
    content.Ok.OnClick = close;
    dialog.Init(std::move(content));
  };
  return {"DailyGoalAchievedModal", BasicModalTemplate, setUp};
}

BasicModalController::Content GoToSocialContent() {
  // The empty OnDismiss means that leaving the dialog without the button does nothing more, so the
  // caller's callback isn't run.
  return {.Icon = "people",
          .Title = TextKey::social_modal_title,
          .Message = TextKey::social_modal_text,
          .Ok = {TextKey::social_onboarding_feed_button},
          .OnDismiss = [](bool) {}};
}

LegacyModalSceneData GoToSocialModal(Action callback) {
  auto setUp = [callback](BasicModalController& dialog) {
    auto content = GoToSocialContent();
    content.Ok.OnClick = [&dialog, callback] {
      dialog.Scene->GetService<Analytics::MirelAnalyticsService>().modal_social_onboarding_clicked();
      // The callback is handed to CloseThen instead of being called here, because it leaves the
      // page and the dialog should be closed by then.
      dialog.CloseThen(callback);
    };
    dialog.Init(std::move(content));
  };
  return {"GoToSocialModal", BasicModalTemplate, setUp};
}

}
