/*
 * Takes a promo code from the text field, has the server redeem it and shows the verdict. The
 * button and the field's own submit event both lead to OnSubmit, which starts Redeem unless one is
 * still running. Redeem waits under the loading overlay, logs the answer and passes it to
 * ShowResult. Init must come first, since it sets the screen that Redeem takes its services from.
 */
#include "mirel/widgets/coins/ShopPromoCodeController.h"

#include "mirel/services/analytics/MirelAnalyticsService.h"
#include "mirel/services/prizes/PromoCodeService.h"
#include "mirel/widgets/controls/PromoCodeVfx.h"
#include "mirel/widgets/loading/ShowLoading.h"
#include "mirel/widgets/scene/IGenericSceneManager.h"
#include "pelto/text/TextKeys.h"
#include "platform/ui/TextField.h"

namespace Mirel {

using Wire::PromoCodeResultCode;

void ShopPromoCodeController::Init(IGenericSceneManager& screen, Redeemed redeemCallback) {
  screen_ = screen;
  redeemCallback_ = std::move(redeemCallback);
  SubmitButton->SetClick([this] { OnSubmit(); });
  InputField->OnSubmitted.Subscribe(*this, [this] { OnSubmit(); });
}

void ShopPromoCodeController::OnSubmit() {
  // A second press during a request is dropped; otherwise the same code could be sent twice. The
  // finished task is replaced by the new one.
  if (!redeeming_ || redeeming_->Done()) redeeming_ = Redeem(InputField->Text());
}

// The loading overlay stays until the answer, so that the new mission isn't announced during another claim.
Task<> ShopPromoCodeController::Redeem(std::string code) {
  auto& codes = screen_->GetService<Coins::PromoCodeService>();
  auto& analytics = screen_->GetService<Analytics::MirelAnalyticsService>();
  // The lambda may refer to the locals, because they live in the coroutine's frame until the wait
  // below is over.
  auto redeem = [&] { return codes.RedeemCode(code); };
  auto response = co_await Loading::ShowLoading(screen_->GetApplication(), redeem, /*canCancel=*/true);
  if (response.Fail()) co_return;

  // The answer is logged even if this controller has gone during the wait. Its members are used
  // only after the Gone() check.
  analytics.redeem_promo_code(code, response.Data.ResultCodeText, response.Data.Type);
  if (!Gone()) ShowResult(response.Data);
}

// An unknown code may have a typing mistake, so it stays in the field.
void ShopPromoCodeController::ShowResult(const Wire::PromoCodeResultModel& result) {
  switch (result.ResultCode) {
    case PromoCodeResultCode::Ok: Vfx->ValidFeedback(TextKey::creator_code_valid); break;
    case PromoCodeResultCode::Expired: Vfx->InvalidFeedback(TextKey::creator_code_expired); break;
    case PromoCodeResultCode::AlreadyUsed: Vfx->InvalidFeedback(TextKey::creator_code_used); break;
    case PromoCodeResultCode::LimitExceeded: Vfx->InvalidFeedback(TextKey::creator_code_limit_exceed); break;
    // Returns at once, so neither the clearing of the field nor the callback below is reached.
    default: return Vfx->InvalidFeedback(TextKey::creator_code_invalid);
  }
  InputField->SetText("");
  if (result.ResultCode == PromoCodeResultCode::Ok && redeemCallback_) redeemCallback_(result);
}

}
