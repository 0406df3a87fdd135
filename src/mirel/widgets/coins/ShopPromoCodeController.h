/*
 * Declares the promo code card's controller, whose public references are filled by the template
 * before Init uses them.
 */
#pragma once
#include "mirel/widgets/controls/ButtonController.h"
#include "pelto/ui/Template.h"

namespace Wire {
struct PromoCodeResultModel;
}

namespace Mirel {

class IGenericSceneManager;
class PromoCodeVfx;

class ShopPromoCodeController : public Component {
public:
  using Redeemed = std::function<void(const Wire::PromoCodeResultModel&)>;

  void Init(IGenericSceneManager&, Redeemed redeemCallback);  // called only for a valid code

  Ref<TextField> InputField;
  Ref<ButtonController> SubmitButton;
  Ref<PromoCodeVfx> Vfx;

private:
  void OnSubmit();
  Task<> Redeem(std::string code);
  void ShowResult(const Wire::PromoCodeResultModel&);

  Ref<IGenericSceneManager> screen_;
  Redeemed redeemCallback_;
  // Empty until the first submit, then holds the latest redemption. A new one starts only when
  // this one is done.
  std::optional<Task<>> redeeming_;
};

extern const Template<ShopPromoCodeController> ShopPromoCodeTemplate;  // must be added to a column

}
