#include "mirel/services/values/GameFacts.h"

namespace Mirel {

std::span<const GameFacts> AllGameFacts() {
  static constexpr GameFacts games[] = {
      {PuzzleType::RegularCrossword, "crossword", TextKey::game_mode_crossword_title},
      {PuzzleType::MiniCrossword, "mini", TextKey::game_mode_crossword_mini},
      {PuzzleType::Rungle, "rungle", TextKey::game_mode_rungle_title},
      {PuzzleType::Password, "password", TextKey::game_mode_password_title},
      {PuzzleType::Hashtag, "hashtag", TextKey::game_mode_hashtag_title},
      {PuzzleType::Tangle, "tangle", TextKey::game_mode_tangle_title},
      {PuzzleType::Search, "search", TextKey::game_mode_search_title},
      {PuzzleType::Sudoku, "sudoku", TextKey::game_mode_sudoku_title},
      {PuzzleType::Permuto, "permuto", TextKey::game_mode_permuto_title},
      {PuzzleType::Connected, "connected", TextKey::game_mode_connected_title},
      {PuzzleType::SecretWord, "secretword", TextKey::secretword_tutorial_title},
      {PuzzleType::Cryptogram, "cryptogram", TextKey::cryptogram_tutorial_title},
      {PuzzleType::Consensus, "consensus", TextKey::consensus_tutorial_title},
      {PuzzleType::WordChain, "wordchain", TextKey::wordchain_tutorial_title},
  };
  return games;
}

const GameFacts& FactsOf(PuzzleType type) {
  auto games = AllGameFacts();
  auto found = std::ranges::find(games, type, &GameFacts::Type);
  if (found != games.end()) return *found;
  auto name = type == PuzzleType::Unknown ? "Unknown" : std::to_string(int(type));
  throw std::logic_error(fmt::format("Puzzle Type inválido {}", name));
}

}
