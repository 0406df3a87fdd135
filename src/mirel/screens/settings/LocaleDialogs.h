#pragma once
#include "mirel/widgets/dialogs/BasicModalController.h"

namespace Mirel::Locale {
struct Language;
}

// After a change of language the game starts again.
namespace Mirel::Settings {

LegacyModalSceneData LanguageSelection();  // lists the languages that both the server and the game have
LegacyModalSceneData CountrySelection(Action onChange);

// If the player confirms the present language, only the dialogs are closed.
LegacyModalSceneData LanguageChangePrompt(Locale::Language);
Dialogs::BasicModalController::Content LanguageChangePromptContent();

}
