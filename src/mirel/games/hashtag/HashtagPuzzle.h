#pragma once
#include <random>

#include "mirel/games/hashtag/HashtagTiles.h"
#include "mirel/services/values/BasePuzzle.h"

namespace Mirel::Hashtag {

struct HashtagSwipe {
  HashtagCell From, To;
};

// A move swaps the letters of two tiles that are not yet correct.
class HashtagPuzzle : public BasePuzzle {
public:
  static constexpr std::string_view StoreName = "Tav.Mirel.Domain.Hashtag.HashtagPuzzle";

  void BuildBoard();  // makes the tiles from the scrambled words if there are none yet
  void SetMovesConfig(int startingMoves, int moreMoves);  // only the first call sets the number of moves left

  void SwipeTiles(HashtagSwipe, bool decreaseMove = true);
  void AcceptMoreMoves();
  void GiveUp() override;

  // The power-up moves one letter to its right place, which doesn't count as a move.
  bool CanCorrectSwipe() const { return !Finished && !PlaceableTiles().empty(); }
  HashtagSwipe RandomCorrectSwipe(std::mt19937& random);

  void DebugWin();
  void DebugLose();

  int Moves() const { return _moves; }  // the number of moves left
  const HashtagTile& TileAt(HashtagCell cell) const { return Hashtag::TileAt(Tiles, cell); }
  std::vector<HashtagWord> GetWordsFromCurrentBoard() const;

  PuzzleType Type() const override { return PuzzleType::Hashtag; }
  bool Vitoria() const override;
  bool HasPlayerInteraction() const override { return _moves < StartingMoves; }
  int AttemptNumber() const override { return _moves; }

  static constexpr WireName WireNames[] = {{"Words", "_words"}, {"ScrambledWords", "_scrambledWords"}};
  std::vector<HashtagWord> Words, ScrambledWords;
  std::vector<HashtagTile> Tiles;
  bool Finished = false;
  int StartingMoves = 0;
  int MoreMoves = 0;  // how many moves the player gets with one purchase
  bool InitializedMoves = false;
  int PowerUpsUsed = 0;

private:
  HashtagTile& Movable(HashtagCell);
  std::vector<HashtagTile> PlaceableTiles() const;
  std::vector<HashtagTile> GetCorrectPositionOfTile(const HashtagTile&) const;

  int _moves = 0;

  BOOST_DESCRIBE_CLASS(HashtagPuzzle, (BasePuzzle),
                       (Words, ScrambledWords, Tiles, Finished, StartingMoves, MoreMoves, InitializedMoves,
                        PowerUpsUsed),
                       (), (_moves))
};

}
