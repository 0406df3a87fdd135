#include "drive/games/TypedGuess.h"

#include "mirel/play/keyboard/GuessInputController.h"

namespace Drive {

void EnterGuess(Play& play, Node& scene, const std::string& word) {
  auto typed = Letters(scene.FindBelow<Mirel::Play::GuessInputController>()->GuessText());
  for (int left = typed.Count(); left > 0; left--) play.Tap("Key-Erase");
  for (char32_t sign : Letters(word).Upper(Culture::Invariant()))
    play.Tap(sign == U' ' ? "Space" : "Key-" + ToUtf8(sign));
  play.Tap("Enter");
}

}
