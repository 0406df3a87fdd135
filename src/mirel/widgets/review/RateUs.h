#pragma once
#include "mirel/widgets/dialogs/BaseLegacyModal.h"

namespace Mirel::Dialogs {

// When the dialog has closed, a yes opens the review in the store, and a no opens RateUsFeedback.
LegacyModalSceneData RateUs(IGenericSceneManager& screen);
LegacyModalSceneData RateUsFeedback();

class RateUsModalController : public BaseLegacyModal {
public:
  void Init(Action onAgree, Action onDecline);

  Ref<ButtonController> OkButton, CancelButton, CloseButton;

private:
  void Bind(ButtonController&, std::string answer, Action then);
};

class RateUsFeedbackModalController : public BaseLegacyModal {
public:
  void Init();
  void DidShow() override;

  Ref<TextField> FeedbackInput;
  Ref<ButtonController> OkButton, CloseButton;

private:
  Task<> Send();
};

extern const Template<RateUsModalController> RateUsModalTemplate;
extern const Template<RateUsFeedbackModalController> RateUsFeedbackModalTemplate;

}
