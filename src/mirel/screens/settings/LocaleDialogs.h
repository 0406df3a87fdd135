#pragma once
#include "mirel/widgets/dialogs/BasicModalController.h"

namespace Mirel::Locale {
struct Language;
}

// The dialogs for choosing language and country. After a change of language the game starts again.
namespace Mirel::Settings {

LegacyModalSceneData LanguageSelection();  // lists the languages that both the server and the game have
LegacyModalSceneData CountrySelection();

// Asks the player before the language is changed. If the player confirms the present language, only the dialogs are
// closed.
LegacyModalSceneData LanguageChangePrompt(Locale::Language);
Dialogs::BasicModalController::Content LanguageChangePromptContent();

}
