#include "mirel/games/cryptogram/CryptogramGame.h"

#include "mirel/games/cryptogram/CryptogramService.h"

namespace Mirel::Cryptogram {

Play::Game CryptogramGame() {
  return {.Type = Wire::PuzzleType::Cryptogram, .AddServices = Play::AddServices<CryptogramService>};
}

}
