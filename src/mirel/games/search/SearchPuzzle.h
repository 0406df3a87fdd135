#pragma once
#include "mirel/games/search/SearchCorrectWord.h"
#include "mirel/services/values/BasePuzzle.h"

namespace Mirel::Search {

struct SearchSelection {
  // Along a row, a column or a diagonal. A single tile is straight too.
  bool IsStraight() const;

  SearchTilePosition First, Last;
  SearchSnakeColor Color{};
};

struct SearchShowHintResult {
  SearchTilePosition RevealedTile;
  std::optional<SearchSelection> RevealedWord;  // if that was its last letter; attempting this finds the word
};

// The rules. A word is found by selecting its two ends; wrong selections cost nothing.
class SearchPuzzle : public BasePuzzle {
public:
  static constexpr std::string_view StoreName = "Tav.Mirel.Domain.Search.SearchPuzzle";

  void Init();  // before anything else, whether it is new or was stored

  SearchSelection BeginSelection(SearchTilePosition);  // in the colour of the tile's hint, or else in the next one
  bool CheckIfAttemptIsCorrect(const SearchSelection&);
  SearchShowHintResult ShowHint();  // all first letters come before any second one
  SearchSnakeColor GetNextColor();

  SearchSnakeColor LastHintColor(SearchTilePosition) const;  // None if no hint marks it
  int BoardWidth() const;
  int BoardHeight() const;
  bool Finished() const { return GaveUp || Vitoria(); }

  PuzzleType Type() const override { return PuzzleType::Search; }
  bool Vitoria() const override;
  bool HasPlayerInteraction() const override { return HintsUsed > 0 || !WordAttemptsList.empty(); }
  int AttemptNumber() const override { return int(PuzzleCorrectWords.size()); }
  void ResetCursor() override { LastColor = {}; }

  std::vector<SearchTile> PuzzleBoard;
  std::vector<SearchCorrectWord> PuzzleCorrectWords;
  std::string Theme;
  int HintsUsed = 0;
  SearchSnakeColor LastColor{};
  std::vector<std::string> WordAttemptsList;  // the words in the order in which they were found
  bool FoundInOrder = false;

private:
  struct Mark {
    SearchTilePosition Tile;
    std::size_t Word;
  };

  void CheckNotFinished() const;
  SearchSnakeColor ChooseHintColor(const SearchCorrectWord&);

  std::vector<Mark> marks_;  // of the words that are still to be found, oldest first

  BOOST_DESCRIBE_CLASS(SearchPuzzle, (BasePuzzle),
                       (PuzzleBoard, PuzzleCorrectWords, Theme, HintsUsed, LastColor, WordAttemptsList, FoundInOrder),
                       (), ())
};

}
