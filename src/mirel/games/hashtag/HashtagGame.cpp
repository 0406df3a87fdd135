#include "mirel/games/hashtag/HashtagGame.h"

#include "mirel/games/hashtag/HashtagService.h"

namespace Mirel::Hashtag {

Play::Game HashtagGame() {
  return {.Type = Wire::PuzzleType::Hashtag, .AddServices = Play::AddServices<HashtagService>};
}

}
