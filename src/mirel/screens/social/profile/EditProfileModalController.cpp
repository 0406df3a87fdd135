/*
 * Runs the dialog in which players change their name and avatar, and the one in which they confirm
 * the purchase of an avatar. Describe fills the form and makes a tile for each product; Init then
 * adds the clicks. A click on a purchased avatar changes currentAvatar_, which Save sends together
 * with the name. The original values are kept only to report what has changed.
 */
#include "mirel/screens/social/profile/EditProfileModalController.h"

#include "mirel/screens/social/players/ProfileMainInfo.h"
#include "mirel/screens/social/profile/ProfileUpdateCallerController.h"
#include "mirel/services/analytics/MirelAnalyticsService.h"
#include "mirel/services/social/ProfileService.h"
#include "pelto/text/TextKeys.h"
#include "pelto/ui/TextController.h"
#include "platform/ui/TextField.h"

namespace Mirel::Social {

void AvatarController::Init(const AvatarProduct& product) {
  Product = product;
  Owner().Name = product.Identificador;
  ShowAvatar(*Picture, product.Number, product.Image);
  // The price is shown only on avatars that the player doesn't have yet.
  PriceTag->SetActive(!product.Purchased);
  PriceText->SetText(std::to_string(product.Price));
}

void EditProfileModalController::Init(const std::vector<AvatarProduct>& products, Action onUpdate,
                                      OnPurchaseAvatar onPurchaseAvatar) {
  // The player's own profile must be present at this point. Describe must also come before the
  // loop, because it creates the tiles that get their clicks there.
  Describe(Scene->GetService<ProfileService>().MyProfile().value(), products);
  for (auto& avatar : avatars_)
    avatar->Button->SetClick([this, product = avatar->Product, onPurchaseAvatar] {
      // A purchased avatar is only selected, and the dialog stays open. For any other, the dialog
      // closes and then the purchase callback runs. bind_front stores copies of the callback and
      // the product, so the call doesn't depend on this handler, which belongs to a tile of the
      // dialog.
      if (product.Purchased) return SetCurrentAvatar(product);
      CloseThen(std::bind_front(onPurchaseAvatar, product));
    });
  Parts.SubmitButton->SetClick([this, onUpdate] { Save(onUpdate); });
  Parts.CancelButton->SetSingleClick([this] { Close(); });
}

void EditProfileModalController::Describe(const BaseProfile& profile, const std::vector<AvatarProduct>& products) {
  auto& caller = *Parts.ProfileUpdateCaller;
  originalUsername_ = profile.Username;
  caller.PlayerName->SetText(profile.Username);
  // A verified player can't edit the name, but can still choose another avatar.
  caller.PlayerName->SetInteractable(!profile.Verified);
  if (profile.Verified) caller.NameInstructionsText->SetText(Words(TextKey::profile_edit_tooltip_verified));

  SetProfileImage(*Parts.Avatar, profile);
  for (auto& product : products) avatars_.emplace_back(AvatarTemplate.Under(*Parts.AvatarList))->Init(product);
  auto worn = std::ranges::find_if(products, &AvatarProduct::Active);
  // If no product is active, currentAvatar_ stays empty and the picture from the profile remains.
  if (worn != products.end()) SetCurrentAvatar(*worn);
  // This must follow SetCurrentAvatar, which sets the value that is copied. For a Facebook photo
  // the original stays empty, so any avatar that is then saved counts as a change.
  if (profile.AvatarType != Wire::ProfileAvatarType::Facebook) originalAvatar_ = currentAvatar_;
}

void EditProfileModalController::SetCurrentAvatar(const AvatarProduct& product) {
  currentAvatar_ = product.Id;
  ShowAvatar(*Parts.Avatar, product.Number, product.Image);
  // All tiles are updated, not just the new one, so the previous choice loses its mark.
  for (auto& avatar : avatars_) avatar->Button->InnerButton().SetSelected(avatar->Product.Id == product.Id);
}

void EditProfileModalController::Save(Action onUpdate) {
  auto name = Parts.ProfileUpdateCaller->PlayerName->Text();
  // This is reported before the request is sent, so it counts attempts to save and not successes.
  // With the same name and a new avatar, the values are false and true.
  Scene->GetService<Analytics::MirelAnalyticsService>().modal_edit_profile_confirmed(name != originalUsername_,
                                                                                     currentAvatar_ != originalAvatar_);
  auto update = [&profiles = Scene->GetService<ProfileService>(), name, avatar = currentAvatar_] {
    // An empty Id means that no avatar is selected, so the photo is kept. This needs a call of its
    // own, because there is no avatar Id to send.
    return avatar.IsEmpty() ? profiles.UpdateWithFacebookAvatar(name) : profiles.UpdateProfile(name, avatar);
  };
  Parts.ProfileUpdateCaller->ProfileServiceCall(Scene->GetApplication(), update,
                                                [this, onUpdate] { CloseThen(onUpdate); });
}

void PurchaseAvatarModalController::Init(const AvatarProduct& product, Action onSubmit, Action onClose) {
  ShowAvatar(*Avatar, product.Number, product.Image);
  PriceText->SetText(std::to_string(product.Price));
  // Either button closes the dialog before its action runs, so the action can open another dialog
  // without this one in the way.
  SubmitButton->SetSingleClick([this, onSubmit] { CloseThen(onSubmit); });
  CancelButton->SetSingleClick([this, onClose] { CloseThen(onClose); });
}

LegacyModalSceneData EditProfile(std::vector<AvatarProduct> products, Action onUpdate,
                                 EditProfileModalController::OnPurchaseAvatar onPurchaseAvatar) {
  // Everything is captured by copy, because the setup runs after this function has returned and
  // its arguments are gone.
  auto setUp = [=](EditProfileModalController& dialog) { dialog.Init(products, onUpdate, onPurchaseAvatar); };
  return {"EditProfileModal", EditProfileModalTemplate, setUp};
}

LegacyModalSceneData PurchaseAvatar(AvatarProduct product, Action onSubmit, Action onClose) {
  auto setUp = [=](PurchaseAvatarModalController& dialog) { dialog.Init(product, onSubmit, onClose); };
  return {"PurchaseAvatarModal", PurchaseAvatarModalTemplate, setUp};
}

}
