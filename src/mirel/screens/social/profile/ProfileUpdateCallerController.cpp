/*
 * Builds the name field with its counter and its feedback text, and runs the server call that the
 * owner of the dialog passes in. One request runs at a time: sending_ holds it, and further calls
 * are dropped until it is done. Only the result code Success runs the owner's action; a refusal
 * becomes one of two messages at the field.
 */
#include "mirel/screens/social/profile/ProfileUpdateCallerController.h"

#include "mirel/widgets/controls/PromoCodeVfx.h"
#include "mirel/widgets/loading/ShowLoading.h"
#include "pelto/text/TextKeys.h"
#include "pelto/ui/TextController.h"
#include "platform/text/Utf.h"
#include "platform/ui/TextField.h"

namespace Mirel::Social {

ProfileUpdateCallerController& ProfileUpdateCallerController::Add(Builder& ui) {
  auto column = ui.Column({.Spacing = 5, .Members = Align::Left});
  auto& caller = column.Add<ProfileUpdateCallerController>();
  auto above = column.Row({.Padding = Margins::Of(4, 0)});
  caller.NameInstructionsText = above.Text("small", TextKey::social_onboarding_first_access_name, {.Grow = 1});
  caller.counter_ = above.Text("small", "");

  auto& field = column.Field(TextKey::social_onboarding_first_access_placeholder);
  field.Owner().Name = "PlayerName";
  field.CharacterLimit = CharacterLimit;
  field.OnTextChanged.Subscribe(caller, [&caller](const std::string& text) { caller.UpdateCharacterNumber(text); });
  caller.PlayerName = field;
  caller.feedback_ = PromoCodeVfx::Add(field, column.Text("small", "", {.Height = 24}));
  // Shows "0/16" before the player has typed anything.
  caller.UpdateCharacterNumber("");
  return caller;
}

void ProfileUpdateCallerController::ProfileServiceCall(IApplication& application, Call call, Action onSuccess) {
  // The field starts as Ready(), so the first call gets through. A call that is dropped here never
  // runs its onSuccess.
  if (sending_.Done()) sending_ = Send(application, std::move(call), std::move(onSuccess));
}

Task<> ProfileUpdateCallerController::Send(Ref<IApplication> application, Call call, Action onSuccess) {
  auto response = co_await Loading::ShowLoading(application, call, /*canCancel=*/true);
  // A request that failed says nothing about the name, so no name error is shown. The result code
  // may be read only after this check.
  if (response.Fail() || Gone()) co_return;
  if (response.Data.ResultCode == Wire::ProfileUsernameUpdateResult::Success) co_return onSuccess();
  ShowErrorFeedback(response.Data.ResultCode);
}

void ProfileUpdateCallerController::ShowErrorFeedback(Wire::ProfileUsernameUpdateResult verdict) {
  using enum Wire::ProfileUsernameUpdateResult;
  // An empty name counts as a wrong length; every other refusal gets the general message.
  bool isLength = verdict == InvalidLength || verdict == Empty;
  feedback_->InvalidFeedback(isLength ? TextKey::social_nickname_invalid_length_caracter
                                      : TextKey::social_nickname_invalid);
}

void ProfileUpdateCallerController::UpdateCharacterNumber(const std::string& text) {
  // Counts code points, not bytes: "José" takes five bytes in UTF-8 but shows "4/16".
  counter_->SetText(fmt::format("{}/{}", ToCodePoints(text).size(), CharacterLimit));
}

}
