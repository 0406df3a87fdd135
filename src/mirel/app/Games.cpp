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

std::span<const Play::Game> AllGames() {
  static const Play::Game games[] = {
      Crossword::TraditionalGame(), Crossword::MiniGame(),        Rungle::RungleGame(),
      Password::PasswordGame(),     Hashtag::HashtagGame(),       Tangle::TangleGame(),
      Search::SearchGame(),         Sudoku::SudokuGame(),         Permuto::PermutoGame(),
      Connected::ConnectedGame(),   SecretWord::SecretWordGame(), Cryptogram::CryptogramGame(),
      Consensus::ConsensusGame(),   WordChain::WordChainGame(),
  };
  return games;
}

}
