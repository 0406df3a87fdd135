/*
 * Types whole words into a guess line through the on-screen keys, and lists the letters from which
 * wrong guesses are made.
 */
#include "drive/games/TypedGuess.h"

#include "mirel/play/keyboard/GuessLine.h"
#include "mirel/play/keyboard/Keyboard.h"
#include "mirel/services/locale/TextService.h"

namespace Drive {

void EnterGuess(Play& play, Node& scene, const std::string& word) {
  auto typed = Letters(scene.FindBelow<Mirel::Play::GuessLine>()->GuessText());
  for (int left = typed.Count(); left > 0; left--) play.Tap("Key-Erase");
  // Keys are named by capital letters, so the word is raised first; a space has a key name of its
  // own.
  for (char32_t sign : Letters(word).Upper(CasingCulture())) play.Tap(sign == U' ' ? "Space" : "Key-" + ToUtf8(sign));
  play.Tap("Enter");
}

std::vector<std::string> KeyboardLetters() {
  const auto& language = Mirel::Locale::TextService::SpokenLanguage();
  return Mirel::Play::Keyboard(language, "", Mirel::Play::KeyboardType::Rungle).Alphabet();
}

}
