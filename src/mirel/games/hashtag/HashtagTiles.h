#pragma once
#include <span>

#include "mirel/services/Mirel.h"
#include "mirel/services/values/WordOrientation.h"
#include "pelto/json/Describe.h"
#include "wire/puzzle/Hashtag.h"

namespace Mirel::Hashtag {

constexpr int BoardSide = 5;

// A word that fills a whole row or column.
struct HashtagWord {
  WordOrientation Orientation{};
  int BoardPosition = 0;  // the number of the row or column
  std::string Word;
};
BOOST_DESCRIBE_STRUCT(HashtagWord, (), (Orientation, BoardPosition, Word))

std::vector<HashtagWord> ToWords(const std::vector<Wire::HashtagWordModel>&);
std::vector<Wire::HashtagWordModel> ToModels(const std::vector<HashtagWord>&);

enum class TileState { DoesNotExist, WrongPlace, Correct };

struct HashtagCell {
  int Line = 0, Column = 0;

  auto operator<=>(const HashtagCell&) const = default;
};

struct HashtagTile {
  HashtagCell Cell() const { return {Line, Column}; }
  bool IsCorrect() const { return State == TileState::Correct; }
  bool IsValidated() const { return State != TileState::DoesNotExist; }

  int Line = 0, Column = 0;
  std::string Value;  // one letter
  TileState State{};
};
BOOST_DESCRIBE_STRUCT(HashtagTile, (), (Line, Column, Value, State))

std::vector<HashtagTile> TilesOf(const HashtagWord&);

// Where two words cross, the letter of the earlier one counts.
std::vector<HashtagTile> BuildTiles(std::span<const HashtagWord> words, std::span<const HashtagWord> solution);

// If a word has a letter n times, at most n of its tiles are marked for it, first those in the right place.
void ValidateBoard(std::span<HashtagTile>, std::span<const HashtagWord> solution);

const HashtagTile& TileAt(std::span<const HashtagTile>, HashtagCell);  // throws if the cell has no tile

}
