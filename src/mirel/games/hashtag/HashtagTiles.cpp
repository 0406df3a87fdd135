/*
 * Turns words into tiles and back, and colours the tiles by comparing them with the solution. A
 * tile is identified by its cell, and each lookup throws if the board lacks that cell, so the
 * solution may only use cells that the scrambled words cover. BuildTiles lays out the words and
 * then calls ValidateBoard, which can be called again after each swap because it starts from
 * unmarked tiles.
 */
#include "mirel/games/hashtag/HashtagTiles.h"

#include "platform/text/Letters.h"
#include "platform/text/Utf.h"

namespace Mirel::Hashtag {

namespace {

// Serves both read-only and changeable tiles. The result refers into the caller's tiles, so a
// change to it changes the board.
template <class Tile>
Tile& Find(std::span<Tile> tiles, HashtagCell cell) {
  auto found = std::ranges::find(tiles, cell, &HashtagTile::Cell);
  if (found == tiles.end()) throw std::logic_error("Tiles selecionados não estão no board");
  return *found;
}

void MarkCorrect(std::span<HashtagTile> tiles, std::span<const HashtagTile> word) {
  for (auto& wanted : word)
    if (auto& tile = Find(tiles, wanted.Cell()); tile.Value == wanted.Value) tile.State = TileState::Correct;
}

// Tiles that the crossing word has already marked count too.
void MarkWrongPlaced(std::span<HashtagTile> tiles, std::span<const HashtagTile> word) {
  for (auto& wanted : word) {
    auto& tile = Find(tiles, wanted.Cell());
    // Keeps the exact hits of the first pass, and also a mark that the crossing word has given.
    if (tile.IsValidated()) continue;

    auto isLitTwin = [&](const HashtagTile& place) {
      auto& other = Find(tiles, place.Cell());
      return other.IsValidated() && other.Value == tile.Value;
    };
    auto expected = std::ranges::count(word, tile.Value, &HashtagTile::Value);
    // Example: the word has one A, and its first two tiles show A in wrong places. The first finds
    // 0 marked twins, which is less than 1, and is marked. The second finds 1 and stays unmarked.
    if (std::ranges::count_if(word, isLitTwin) < expected) tile.State = TileState::WrongPlace;
  }
}

}

std::vector<HashtagWord> ToWords(const std::vector<Wire::HashtagWordModel>& models) {
  std::vector<HashtagWord> words;
  for (auto& [text, length, place] : models) {
    auto orientation = OrientationOf(place.Direction);
    // A row is found by its Y and a column by its X. The other coordinate is dropped because a
    // word starts at the edge.
    words.push_back({orientation, orientation == WordOrientation::Horizontal ? place.Y : place.X, text});
  }
  return words;
}

std::vector<Wire::HashtagWordModel> ToModels(const std::vector<HashtagWord>& words) {
  std::vector<Wire::HashtagWordModel> models;
  for (auto& [orientation, position, text] : words) {
    using enum Wire::DirectionModel;
    bool across = orientation == WordOrientation::Horizontal;
    Wire::PositionModel place{across ? 0 : position, across ? position : 0, across ? Horizontal : Vertical};
    // Counts letters and not bytes, since a letter such as É takes two bytes in UTF-8.
    models.push_back({text, Letters(text).Count(), place});
  }
  return models;
}

std::vector<HashtagTile> TilesOf(const HashtagWord& word) {
  bool across = word.Orientation == WordOrientation::Horizontal;
  // Any other value is refused here, or it would be laid out as a column without notice.
  if (!across && word.Orientation != WordOrientation::Vertical)
    throw std::logic_error("Orientação da palavra inválida");

  std::vector<HashtagTile> tiles;
  for (int place = 0; char32_t letter : Letters(word.Word)) {
    tiles.push_back({.Line = across ? word.BoardPosition : place,
                     .Column = across ? place : word.BoardPosition,
                     .Value = ToUtf8(letter)});
    place++;
  }
  return tiles;
}

std::vector<HashtagTile> BuildTiles(std::span<const HashtagWord> words, std::span<const HashtagWord> solution) {
  std::vector<HashtagTile> tiles;
  for (auto& word : words)
    for (auto& tile : TilesOf(word))
      if (!std::ranges::count(tiles, tile.Cell(), &HashtagTile::Cell)) tiles.push_back(tile);
  ValidateBoard(tiles, solution);
  return tiles;
}

void ValidateBoard(std::span<HashtagTile> tiles, std::span<const HashtagWord> solution) {
  // The passes below only add marks, so a mark left from before a swap would stay and would also
  // count as a twin.
  for (auto& tile : tiles) tile.State = TileState::DoesNotExist;
  // The exact hits of all words must be known before the misplaced letters are counted. Otherwise
  // a misplaced letter could use up a copy that belongs to an exact hit further on.
  for (auto& word : solution) MarkCorrect(tiles, TilesOf(word));
  for (auto& word : solution) MarkWrongPlaced(tiles, TilesOf(word));
}

const HashtagTile& TileAt(std::span<const HashtagTile> tiles, HashtagCell cell) { return Find(tiles, cell); }

}
