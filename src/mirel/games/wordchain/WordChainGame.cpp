#include "mirel/games/wordchain/WordChainGame.h"

#include "mirel/games/wordchain/WordChainService.h"

namespace Mirel::WordChain {

Play::Game WordChainGame() {
  return {.Type = Wire::PuzzleType::WordChain, .AddServices = Play::AddServices<WordChainService>};
}

}
