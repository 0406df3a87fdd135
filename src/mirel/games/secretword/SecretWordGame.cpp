#include "mirel/games/secretword/SecretWordGame.h"

#include "mirel/games/secretword/SecretWordService.h"

namespace Mirel::SecretWord {

Play::Game SecretWordGame() {
  return {.Type = Wire::PuzzleType::SecretWord, .AddServices = Play::AddServices<SecretWordService>};
}

}
