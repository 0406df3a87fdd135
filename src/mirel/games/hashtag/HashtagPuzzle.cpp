/*
 * Holds the rules and the progress of a Hashtag puzzle. Both the player's moves and the power-up
 * go through SwipeTiles, which swaps two letters, validates the whole board again and decides
 * whether the game is over. BuildBoard has to run before the first swap, because the other methods
 * work on Tiles.
 */
#include "mirel/games/hashtag/HashtagPuzzle.h"

namespace Mirel::Hashtag {

void HashtagPuzzle::BuildBoard() {
  if (Tiles.empty()) Tiles = BuildTiles(ScrambledWords, Words);
}

void HashtagPuzzle::SetMovesConfig(int startingMoves, int moreMoves) {
  StartingMoves = startingMoves;
  MoreMoves = moreMoves;
  // A puzzle that already has its moves keeps them, while the two settings above are taken anew on
  // each call.
  if (!std::exchange(InitializedMoves, true)) _moves = startingMoves;
}

HashtagTile& HashtagPuzzle::Movable(HashtagCell cell) {
  auto& tile = TileAt(cell);
  if (tile.IsCorrect()) throw std::logic_error("Não é possível alterar tiles que já estejam corretos");
  // TileAt gives a const reference into Tiles, so the distance from the first element is the index
  // of the tile to change.
  return Tiles[&tile - Tiles.data()];
}

void HashtagPuzzle::SwipeTiles(HashtagSwipe swipe, bool decreaseMove) {
  if (Finished) throw std::logic_error("Jogo já finalizado!");
  auto& selected = Movable(swipe.From);
  auto& target = Movable(swipe.To);
  if (&selected == &target) throw std::logic_error("Os dois tiles a serem trocados não podem ser o mesmo tile");

  // The checks above come first, so a refused move leaves the board as it was. Only the letters
  // change places; the states are then worked out again for the cells.
  std::swap(selected.Value, target.Value);
  ValidateBoard(Tiles, Words);
  if (decreaseMove) _moves--;
  // The last move ends the game whether or not it solves the puzzle.
  Finished = _moves < 1 || Vitoria();
}

void HashtagPuzzle::AcceptMoreMoves() {
  Finished = false;
  _moves += MoreMoves;
}

void HashtagPuzzle::GiveUp() {
  BasePuzzle::GiveUp();
  Finished = true;
  _moves = 0;
}

// Among the places that need the letter, those with a grey tile come first, because that helps the player most.
HashtagSwipe HashtagPuzzle::RandomCorrectSwipe(std::mt19937& random) {
  if (!CanCorrectSwipe()) throw std::logic_error("No letter can be put in its place.");
  auto pick = [&](const std::vector<HashtagTile>& tiles) { return tiles[random() % tiles.size()]; };

  auto selected = pick(PlaceableTiles());
  // This is never empty, because PlaceableTiles leaves out tiles without a target, so pick doesn't
  // divide by zero.
  auto targets = GetCorrectPositionOfTile(selected);
  // The erasing is skipped when all targets are validated, as it would leave nothing to pick from.
  if (!std::ranges::all_of(targets, &HashtagTile::IsValidated))
    std::erase_if(targets, std::mem_fn(&HashtagTile::IsValidated));

  HashtagSwipe swipe{.From = selected.Cell(), .To = pick(targets).Cell()};
  SwipeTiles(swipe, /*decreaseMove=*/false);
  PowerUpsUsed++;
  return swipe;
}

void HashtagPuzzle::DebugWin() {
  Tiles = BuildTiles(Words, Words);
  Finished = true;
}

void HashtagPuzzle::DebugLose() {
  _moves = 0;
  Finished = true;
}

std::vector<HashtagTile> HashtagPuzzle::PlaceableTiles() const {
  auto tiles = Tiles;
  std::erase_if(tiles, [this](auto& tile) { return tile.IsCorrect() || GetCorrectPositionOfTile(tile).empty(); });
  return tiles;
}

// Returns the tiles on the places where this tile's letter belongs.
std::vector<HashtagTile> HashtagPuzzle::GetCorrectPositionOfTile(const HashtagTile& tile) const {
  std::vector<HashtagTile> places;
  for (auto& wanted : BuildTiles(Words, Words))
    if (auto& there = TileAt(wanted.Cell()); wanted.Value == tile.Value && !there.IsCorrect()) places.push_back(there);
  return places;
}

std::vector<HashtagWord> HashtagPuzzle::GetWordsFromCurrentBoard() const {
  // The copy keeps the place and direction of each word. A letter at a crossing is read into both
  // of its words.
  auto words = Words;
  for (auto& word : words) {
    std::string letters;
    for (auto& place : TilesOf(word)) letters += TileAt(place.Cell()).Value;
    word.Word = letters;
  }
  return words;
}

bool HashtagPuzzle::Vitoria() const { return std::ranges::all_of(Tiles, &HashtagTile::IsCorrect); }

}
