#pragma once
#include "mirel/widgets/dialogs/BaseLegacyModal.h"

namespace Platform {
class TextField;
}

namespace Mirel {
class FeedbackController;
}

namespace Mirel::Dialogs {

class DialogIcon;

// A dialog that sends what the player types, one text at a time. When that has worked, thanks replace the form.
class FormModal : public BaseLegacyModal {
public:
  struct Content {
    std::string_view Icon, Color;
    TextKey Title, Message, SendLabel, Thanks;
  };

  // For templates: fills a DialogPanel. Returns the column below the message, to which the template adds FeedbackInput.
  Builder BuildForm(Builder& panel, const Content&);

  void ShowValidFeedback();
  void DidShow() override;

  Ref<TextField> FeedbackInput;

protected:
  void BindButtons(Action onClose);           // it runs when the dialog is gone, whether or not anything was sent
  virtual Task<> Send(std::string text) = 0;  // ends with ShowValidFeedback or ShowFailure
  void ShowFailure(TextKey reason);           // the text stays in the field

  Ref<ButtonController> sendButton_;

private:
  Ref<DialogIcon> icon_;
  Ref<Node> form_, thanks_;
  Ref<ButtonController> closeButton_;
  Ref<FeedbackController> toast_;
  Action onClose_;
  Task<> sending_ = Ready();
};

}
