#pragma once
#include "mirel/widgets/dialogs/BaseLegacyModal.h"
#include "pelto/text/TextKeys.h"

namespace Mirel::Dialogs {

class DialogIcon;

// A dialog of a picture, a few lines and one or two buttons.
class BasicModalController : public BaseLegacyModal {
public:
  struct Choice {
    Words Label;
    Action OnClick;  // without one, the button closes the dialog
  };
  // What is empty is not shown.
  struct Content {
    std::string Icon;
    std::string Color = "brand";
    Words Title, Message, Warning;
    Choice Ok = {TextKey::ok_label};
    Choice Cancel;
    bool Destructive = false;                         // Ok throws something away, and looks so
    std::function<void(bool backPressed)> OnDismiss;  // by default Escape is Cancel, or else the only button
  };

  void Init(Content);
  // Init for a question: each button closes the dialog, and its action runs when that is gone.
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
