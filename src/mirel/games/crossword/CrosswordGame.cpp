#include "mirel/games/crossword/CrosswordGame.h"

#include "mirel/games/crossword/CrosswordMiniService.h"
#include "mirel/games/crossword/CrosswordTraditionalService.h"

namespace Mirel::Crossword {

Play::Game TraditionalGame() {
  return {.Type = Wire::PuzzleType::RegularCrossword, .AddServices = Play::AddServices<CrosswordTraditionalService>};
}

Play::Game MiniGame() {
  return {.Type = Wire::PuzzleType::MiniCrossword, .AddServices = Play::AddServices<CrosswordMiniService>};
}

}
