#pragma once
#include "mirel/widgets/dialogs/BasicModalController.h"

namespace Mirel::Locale {
struct Language;
}

// A change of language or country starts the game again.
namespace Mirel::Settings {

LegacyModalSceneData LanguageSelection();  // of those that the server offers and the game has texts for
LegacyModalSceneData CountrySelection();

// Asks before the language changes. Confirming the language in use closes the list below it too.
LegacyModalSceneData LanguageChangePrompt(Locale::Language);
Dialogs::BasicModalController::Content LanguageChangePromptContent();

}
