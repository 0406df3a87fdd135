/*
 * Builds the one table of games and answers lookups from it, by type or by what a call's language
 * can be offered. Both lookups go through the same table, so a game that is missing there can be
 * neither found nor offered.
 */
#include "server/games/Games.h"

#include "server/api/Call.h"
#include "server/content/Content.h"
#include "server/games/connected/Connected.h"
#include "server/games/consensus/Consensus.h"
#include "server/games/crossword/Crossword.h"
#include "server/games/cryptogram/Cryptogram.h"
#include "server/games/hashtag/Hashtag.h"
#include "server/games/password/Password.h"
#include "server/games/permuto/Permuto.h"
#include "server/games/rungle/Rungle.h"
#include "server/games/search/Search.h"
#include "server/games/secretword/SecretWord.h"
#include "server/games/sudoku/Sudoku.h"
#include "server/games/tangle/Tangle.h"
#include "server/games/wordchain/WordChain.h"

namespace Server {

std::span<const Game> Games() {
  // Static, because the span, and the references that GameOf returns, point into this array after
  // the function has ended.
  static const Game games[] = {
      Crossword::Traditional(), Crossword::Mini(),     Sudoku::TheGame(),    Password::TheGame(),
      Permuto::TheGame(),       Hashtag::TheGame(),    Tangle::TheGame(),    Rungle::TheGame(),
      Search::TheGame(),        SecretWord::TheGame(), Connected::TheGame(), Cryptogram::TheGame(),
      WordChain::TheGame(),     Consensus::TheGame(),
  };
  return games;
}

const Game& GameOf(Wire::PuzzleType type) {
  auto games = Games();
  return *std::ranges::find(games, type, &Game::Type);
}

// A game is offered only if its content exists in the call's language. The result keeps the order
// of the table.
std::vector<Wire::PuzzleType> GamesOffered(const Call& call) {
  std::vector<Wire::PuzzleType> offered;
  for (const auto& game : Games())
    if (call.Content.Has(game.Content, call.Language)) offered.push_back(game.Type);
  return offered;
}

}
