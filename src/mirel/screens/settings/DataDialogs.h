#pragma once
#include "mirel/widgets/dialogs/BasicModalController.h"

namespace Mirel {
class TextHyperlinkController;
}

// The way to erase an account. Each dialog opens above the one before.
namespace Mirel::Settings {

LegacyModalSceneData ManageData();
LegacyModalSceneData EraseData();
LegacyModalSceneData ErasedDataConfirmation();  // can't be dismissed; the game starts again within three seconds

LegacyModalSceneData EraseDataConfirmationPrompt();  // a shorter form of EraseData, without the links

// Tells what is kept of the player, in the server's words.
class ManageDataModal : public Dialogs::BaseLegacyModal {
public:
  void Init();

  struct {
    Ref<TextController> Text;
    Ref<TextHyperlinkController> Links;
    Ref<ButtonController> CloseButton, PrivacyOptionsButton, CancelButton, ProceedButton;
  } Parts;

private:
  Task<> FetchText();
  Task<> ShowPrivacyOptions();
};

// The last question before the account is erased.
class EraseDataModal : public Dialogs::BaseLegacyModal {
public:
  void Init();
  void DidShow() override;

  struct {
    Ref<ButtonController> PrivacyPolicyButton, TermsOfUseButton, CancelButton, ProceedButton;
  } Parts;

private:
  Task<> OpenPrivacyPolicy();
  Task<> OpenTermsOfUse();
};

extern const Template<ManageDataModal> ManageDataModalTemplate;
extern const Template<EraseDataModal> EraseDataModalTemplate;
Dialogs::BasicModalController::Content ErasedDataConfirmationContent();
Dialogs::BasicModalController::Content EraseDataConfirmationPromptContent();

}
