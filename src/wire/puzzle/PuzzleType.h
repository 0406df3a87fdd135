#pragma once

namespace Wire {

enum class PuzzleType {
  Unknown,
  RegularCrossword,
  MiniCrossword,
  Rungle,
  Password,
  Hashtag,
  Tangle,
  Search,
  Sudoku,
  Permuto,
  Connected,
  SecretWord,
  Cryptogram,
  Consensus,
  WordChain,
};

enum class PuzzleDifficulty { Unknown, Easy, Hard };

// Empty means that the day has no such puzzle.
enum class PuzzleStatus { Unknown, NotStarted, Started, Completed, Empty };

}
