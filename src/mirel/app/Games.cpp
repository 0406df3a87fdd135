/*
 * Lists the games of the program in one table. Bootstrapper::RegisterServices adds the services of
 * each entry and hands the list to the GameCatalog, and RegisterAllScenes defines a scene for each
 * entry, so a new line here reaches all three.
 */
#include "mirel/app/Games.h"

#include "mirel/games/connected/ConnectedGame.h"
#include "mirel/games/consensus/ConsensusGame.h"
#include "mirel/games/crossword/CrosswordGame.h"
#include "mirel/games/cryptogram/CryptogramGame.h"
#include "mirel/games/hashtag/HashtagGame.h"
#include "mirel/games/password/PasswordGame.h"
#include "mirel/games/permuto/PermutoGame.h"
#include "mirel/games/rungle/RungleGame.h"
#include "mirel/games/search/SearchGame.h"
#include "mirel/games/secretword/SecretWordGame.h"
#include "mirel/games/sudoku/SudokuGame.h"
#include "mirel/games/tangle/TangleGame.h"
#include "mirel/games/wordchain/WordChainGame.h"

namespace Mirel {

// The table is built at the first call and kept, so the span stays valid afterwards. Its order is
// that in which scenes are defined and services added.
std::span<const Play::Game> AllGames() {
  // clang-format off
  static const Play::Game games[] = {
      Crossword::CrosswordGame(),
      Crossword::MiniGame(),
      Connected::ConnectedGame(),
      Cryptogram::CryptogramGame(),
      Sudoku::SudokuGame(),
      SecretWord::SecretWordGame(),
      Consensus::ConsensusGame(),
      Password::PasswordGame(),
      Tangle::TangleGame(),
      Permuto::PermutoGame(),
      Rungle::RungleGame(),
      Hashtag::HashtagGame(),
      Search::SearchGame(),
      WordChain::WordChainGame(),
  };
  // clang-format on
  return games;
}

}
