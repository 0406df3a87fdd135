#pragma once
#include <span>

#include "mirel/services/Mirel.h"
#include "mirel/services/values/WordOrientation.h"
#include "pelto/json/Describe.h"
#include "wire/puzzle/Hashtag.h"

// The tiles of a board and their colours.
namespace Mirel::Hashtag {

constexpr int BoardSide = 5;

// Fills a whole line or column.
struct HashtagWord {
  WordOrientation Orientation{};
  int BoardPosition = 0;  // which line or column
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

std::vector<HashtagTile> TilesOf(const HashtagWord&);  // first letter first

// One tile for each cell that the words cover, coloured against the solution. At a crossing the earlier word counts.
std::vector<HashtagTile> BuildTiles(std::span<const HashtagWord> words, std::span<const HashtagWord> solution);

// A letter that a word has n times lights at most n of its tiles: those in place, then the others from the start on.
void ValidateBoard(std::span<HashtagTile>, std::span<const HashtagWord> solution);

const HashtagTile& TileAt(std::span<const HashtagTile>, HashtagCell);  // an error where there is none

}
