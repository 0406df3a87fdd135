#pragma once
#include "mirel/widgets/dialogs/BaseLegacyModal.h"
#include "pelto/text/TextKeys.h"

namespace Mirel::Dialogs {

class DialogIcon;

class BasicModalController : public BaseLegacyModal {
public:
  struct Choice {
    Words Label;
    Action OnClick;  // if this is empty, the button closes the dialog
  };
  // Parts that are empty aren't shown.
  struct Content {
    std::string Icon;
    std::string Color = "brand";
    Words Title, Message, Warning;
    Choice Ok = {TextKey::ok_label};
    Choice Cancel;
    bool Destructive = false;  // the OK button deletes something and has a warning colour
    // Called for the back key or a press beside the dialog. If this is empty, they press Cancel, or the only button.
    std::function<void(bool backPressed)> OnDismiss;
  };

  void Init(Content);
  void Ask(Content, Action onOk, Action onCancel);
  void CloseModal(bool backPressed) override;

  struct {
    Ref<DialogIcon> Icon;
    Ref<TextController> Title, Message, Warning;
    Ref<ButtonController> OkButton, CancelButton;
  } Parts;

private:
  void Bind(ButtonController&, const Choice&);

  std::function<void(bool backPressed)> onDismiss_;
};

extern const Template<BasicModalController> BasicModalTemplate;

}
