#pragma once
#include "mirel/services/social/Profiles.h"
#include "mirel/widgets/dialogs/BaseLegacyModal.h"
#include "mirel/widgets/images/RemotePicture.h"

namespace Mirel::Social {

class ProfileUpdateCallerController;

class AvatarController : public Component {
public:
  void Init(const AvatarProduct&);

  AvatarProduct Product;
  Ref<ButtonController> Button;
  Ref<RemotePicture> Picture;
  Ref<Node> PriceTag;
  Ref<TextController> PriceText;
};

// Closes only when the player presses one of its buttons or buys an avatar.
class EditProfileModalController : public Dialogs::BaseLegacyModal {
public:
  using OnPurchaseAvatar = std::function<void(const AvatarProduct&)>;

  // The callbacks run when the dialog has closed.
  void Init(const std::vector<AvatarProduct>&, Action onUpdate, OnPurchaseAvatar);
  void Describe(const BaseProfile&, const std::vector<AvatarProduct>&);

  struct {
    Ref<RemotePicture> Avatar;
    Ref<Node> AvatarList;
    Ref<ProfileUpdateCallerController> ProfileUpdateCaller;
    Ref<ButtonController> SubmitButton, CancelButton;
  } Parts;

private:
  void SetCurrentAvatar(const AvatarProduct&);
  void Save(Action onUpdate);

  std::vector<Ref<AvatarController>> avatars_;
  std::string originalUsername_;
  Guid originalAvatar_, currentAvatar_;  // empty if the picture is a photo from a network
};

class PurchaseAvatarModalController : public Dialogs::BaseLegacyModal {
public:
  void Init(const AvatarProduct&, Action onSubmit, Action onClose);  // the actions run when the dialog has closed

  Ref<RemotePicture> Avatar;
  Ref<TextController> PriceText;
  Ref<ButtonController> SubmitButton, CancelButton;
};

extern const Template<AvatarController> AvatarTemplate;
extern const Template<EditProfileModalController> EditProfileModalTemplate;
extern const Template<PurchaseAvatarModalController> PurchaseAvatarModalTemplate;

LegacyModalSceneData EditProfile(std::vector<AvatarProduct>, Action onUpdate,
                                 EditProfileModalController::OnPurchaseAvatar);
LegacyModalSceneData PurchaseAvatar(AvatarProduct, Action onSubmit, Action onClose);

}
