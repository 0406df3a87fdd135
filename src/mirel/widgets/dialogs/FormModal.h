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

// When the text was sent, the dialog shows thanks instead of the form.
class FormModal : public BaseLegacyModal {
public:
  struct Content {
    std::string_view Icon, Color;
    TextKey Title, Message, SendLabel, Thanks;
  };

  // Returns the column below the message, to which the template adds FeedbackInput.
  Builder BuildForm(Builder& panel, const Content&);

  void ShowValidFeedback();
  void DidShow() override;

  Ref<TextField> FeedbackInput;

protected:
  void BindButtons(Action onClose);           // `onClose` runs when the dialog has closed, even if nothing was sent
  virtual Task<> Send(std::string text) = 0;  // must end with ShowValidFeedback or ShowFailure
  void ShowFailure(TextKey reason);           // keeps the text in the field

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
