#pragma once
#include <random>

#include "mirel/play/MistakeLimit.h"
#include "mirel/services/values/BasePuzzle.h"
#include "pelto/json/Derived.h"
#include "wire/puzzle/Connected.h"

namespace Mirel::Connected {

using Wire::ConnectedTileColor;

enum class ConnectedWordState { Unselected, Selected, Found };

struct ConnectedWord {
  bool Found() const { return State == ConnectedWordState::Found; }

  int Index = 0;
  std::string Word;
  int StartingX = 0, StartingY = 0;  // counted from the left and from the bottom
  int CurrentX = 0, CurrentY = 0;
  int GroupNumber = 0;
  ConnectedTileColor GroupColor{};
  ConnectedWordState State{};
  bool Revealed = false;  // the colour of its group may be shown
};
BOOST_DESCRIBE_STRUCT(ConnectedWord, (),
                      (Index, Word, StartingX, StartingY, CurrentX, CurrentY, GroupNumber, GroupColor, State, Revealed))

struct ConnectedGroup {
  std::string ConcatenatedWords() const;

  static constexpr WireName WireNames[] = {{"Words", "_words"}};
  int Number = 0;  // the first group is 1
  ConnectedTileColor Color{};
  std::string Theme;
  std::vector<std::string> Words;
  bool Found = false;
  bool Revealed = false;  // its theme may be shown
};
BOOST_DESCRIBE_STRUCT(ConnectedGroup, (), (Number, Color, Theme, Words, Found, Revealed))

struct ConnectedAttemptResult {
  bool Correct() const { return CorrectGroup != 0; }

  int CorrectGroup = 0;             // 0 for a mistake
  std::vector<int> AttemptedWords;  // indices, in the order of selection
};

// The player submits four words. If they are a group, they move to the highest free row.
class ConnectedPuzzle : public BasePuzzle, public Play::MistakeLimit {
public:
  static constexpr std::string_view StoreName = "Tav.Mirel.Domain.Connected.ConnectedPuzzle";
  static constexpr int GroupSize = 4;

  void SetBoard(const Wire::ConnectedModel&);
  // Called each time the puzzle is opened. A stored puzzle keeps its first limits.
  void InitPuzzle(int baseMaximumMistakeAmount, int moreMovesValue);
  void InitResult(const std::vector<int>& attemptHistory);  // replays these attempts in a new puzzle

  bool SelectWord(int index);  // returns false if four words are already selected
  void UnselectWord(int index);
  void UnselectAllWords();
  ConnectedAttemptResult AttemptAnswer();
  void GetMoreMoves();

  // Both functions return false if there is nothing left to reveal.
  bool PowerUpShowGroup(std::mt19937&);
  // Reveals two words of a group first, and then one more at each call.
  bool PowerUpShowWordConnections(std::mt19937&);

  const std::vector<ConnectedWord>& AllWords() const { return _allWords; }
  const std::vector<ConnectedGroup>& AllGroups() const { return _allGroups; }
  const ConnectedGroup& GroupOf(int number) const;
  std::vector<std::vector<ConnectedWord>> BoardGrid() const;  // the words in play, row by row from the bottom
  std::vector<ConnectedWord> SelectedWords() const;           // in the order of selection
  // For each attempt the number of the group that was found, or 0 for a mistake.
  const std::vector<int>& AttemptHistory() const { return _attemptHistory; }
  const std::vector<int>& FoundGroupIds() const { return _foundGroupIds; }
  bool CanAttempt() const { return selectedWords_.size() == GroupSize; }
  bool AllWordsRevealed() const;
  bool AllGroupsRevealed() const;
  bool Finished() const { return Vitoria() || GaveUp || MistakesUsedUp(); }

  PuzzleType Type() const override { return PuzzleType::Connected; }
  bool Vitoria() const override;
  bool HasPlayerInteraction() const override { return AttemptNumber() > 0; }
  int AttemptNumber() const override { return CurrentMistakes + int(_foundGroupIds.size()); }

  void DebugSelectGroup();

  static constexpr WireName WireNames[] = {{"BoardGrid", "_boardGrid"}, {"SelectedWords", "_selectedWords"}};
  bool Initialized = false;
  int PowerUpsUsed = 0;
  int LastRevealedWordIndex = -1;  // the power-up reveals other words of this one's group

private:
  void CheckInPlay() const;
  void SetFound(int groupNumber, const std::vector<int>& words);
  void CloseUp();
  std::vector<int> WordsOf(int groupNumber) const;
  std::vector<int> WordsInPlay() const;  // in their order on the board

  std::vector<ConnectedGroup> _allGroups;
  std::vector<ConnectedWord> _allWords;
  std::vector<int> selectedWords_, _attemptHistory, _foundGroupIds;

  BOOST_DESCRIBE_CLASS(ConnectedPuzzle, (BasePuzzle),
                       (Initialized, AllWordsRevealed, AllGroupsRevealed, LastRevealedWordIndex, MoreMovesValue,
                        CurrentMistakes, PowerUpsUsed, SelectedWords, BoardGrid, BaseMaximumMistakeAmount,
                        MoreMovesBought),
                       (), (_attemptHistory, _allGroups, _allWords, _foundGroupIds))
};

}
