/*
 * Builds the promo code card: a heading, a row with the field and its button, and a line for the
 * verdict. The controller is added to the card first, and its references are then filled in as the
 * parts are made. Init isn't called here, so whoever uses the template has to call it before the
 * button can work.
 */
#include "mirel/widgets/coins/ShopPromoCodeController.h"
#include "mirel/widgets/controls/PromoCodeVfx.h"
#include "pelto/text/TextKeys.h"
#include "pelto/ui/TextController.h"
#include "platform/ui/TextField.h"

namespace Mirel {

static void AddHeading(Builder& card) {
  auto row = card.Row({.Spacing = 14, .Stretch = false});
  row.Icon("ticket", 44, "brand");
  auto lines = row.Column({.Grow = 1, .Members = Align::Left});
  lines.Text("strong", TextKey::creator_code_title);
  lines.Text("small", TextKey::creator_code_sub_title);
}

const Template<ShopPromoCodeController> ShopPromoCodeTemplate = [](Builder& ui) -> ShopPromoCodeController& {
  auto card = ui.Panel("card", {.Spacing = 10, .Padding = {.Left = 20, .Right = 20, .Top = 18, .Bottom = 10}});
  auto& promo = card.Named("PromoCode").Add<ShopPromoCodeController>();
  AddHeading(card);

  auto entry = card.Row({.Spacing = 12, .Stretch = false});
  promo.InputField = entry.Field(TextKey::creator_code_placeholder, {.Grow = 1});
  promo.InputField->Owner().Name = "CodeField";
  promo.InputField->CharacterLimit = 20;
  // Clickable names the design system's button and adds the ButtonController that SubmitButton
  // refers to.
  promo.SubmitButton = Clickable("Redeem", entry.Button("Ghost", {.Text = TextKey::creator_code_button, .Height = 58}));

  // The text starts empty but has a fixed height, which keeps room for the verdict.
  auto& message = card.Text("small", "", {.Align = HorizontalAlignment::Left, .Height = 24});
  message.Owner().Name = "CodeVerdict";
  promo.Vfx = PromoCodeVfx::Add(*promo.InputField, message);
  return promo;
};

}
