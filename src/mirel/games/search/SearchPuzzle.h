#pragma once
#include "mirel/games/search/SearchCorrectWord.h"
#include "mirel/services/values/BasePuzzle.h"

namespace Mirel::Search {

struct SearchSelection {
  // True for a row, a column, a diagonal, and a single tile.
  bool IsStraight() const;

  SearchTilePosition First, Last;
  SearchSnakeColor Color{};
};

struct SearchShowHintResult {
  SearchTilePosition RevealedTile;
  std::optional<SearchSelection> RevealedWord;  // set if this was the word's last letter; selecting it finds the word
};

// The player finds a word by selecting its two ends. Wrong selections cost nothing.
class SearchPuzzle : public BasePuzzle {
public:
  static constexpr std::string_view StoreName = "Tav.Mirel.Domain.Search.SearchPuzzle";

  void Init();  // must be called first, for a new puzzle and for a stored one

  // Takes the colour of the tile's hint, or the next one if there is no hint.
  SearchSelection BeginSelection(SearchTilePosition);
  bool CheckIfAttemptIsCorrect(const SearchSelection&);
  SearchShowHintResult ShowHint();  // marks the first letters of all words before any second letter
  SearchSnakeColor GetNextColor();

  SearchSnakeColor LastHintColor(SearchTilePosition) const;  // returns None if the tile has no hint
  int BoardWidth() const;
  int BoardHeight() const;
  bool Finished() const { return GaveUp || Vitoria(); }

  PuzzleType Type() const override { return PuzzleType::Search; }
  bool Vitoria() const override;
  bool HasPlayerInteraction() const override { return HintsUsed > 0 || !WordAttemptsList.empty(); }
  int AttemptNumber() const override { return int(PuzzleCorrectWords.size()); }

  std::vector<SearchTile> PuzzleBoard;
  std::vector<SearchCorrectWord> PuzzleCorrectWords;
  std::string Theme;
  int HintsUsed = 0;
  SearchSnakeColor LastColor{};
  std::vector<std::string> WordAttemptsList;  // the words that were found, in that order
  bool FoundInOrder = false;

private:
  struct Mark {
    SearchTilePosition Tile;
    std::size_t Word;
  };

  void CheckNotFinished() const;
  SearchSnakeColor ChooseHintColor(const SearchCorrectWord&);

  std::vector<Mark> marks_;  // the hints of words that aren't found yet, the oldest first

  BOOST_DESCRIBE_CLASS(SearchPuzzle, (BasePuzzle),
                       (PuzzleBoard, PuzzleCorrectWords, Theme, HintsUsed, LastColor, WordAttemptsList, FoundInOrder),
                       (), ())
};

}
