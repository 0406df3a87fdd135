/*
 * Declares the dialogs for managing and erasing a player's data. The functions that return
 * LegacyModalSceneData pair a template with the set-up for it, ready to be pushed as an overlay.
 * The template adds the controller and fills Parts; Init must come after it, since it uses the
 * buttons at once.
 */
#pragma once
#include "mirel/widgets/dialogs/BasicModalController.h"

namespace Mirel {
class TextHyperlinkController;
}

namespace Mirel::Settings {

LegacyModalSceneData ManageData();
LegacyModalSceneData EraseData();
// The player can't close it without restarting the game, which also happens by itself after three seconds.
LegacyModalSceneData ErasedDataConfirmation();

LegacyModalSceneData EraseDataConfirmationPrompt();  // a shorter form of EraseData without links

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
// The contents are apart from the scenes and have no handlers, so they can be used without
// starting an erasure.
Dialogs::BasicModalController::Content ErasedDataConfirmationContent();
Dialogs::BasicModalController::Content EraseDataConfirmationPromptContent();

}
