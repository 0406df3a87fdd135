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

  int Index = 0;  // in the puzzle's list
  std::string Word;
  int StartingX = 0, StartingY = 0;  // from the left and from the bottom
  int CurrentX = 0, CurrentY = 0;
  int GroupNumber = 0;
  ConnectedTileColor GroupColor{};
  ConnectedWordState State{};
  bool Revealed = false;  // its group's colour may be shown
};
BOOST_DESCRIBE_STRUCT(ConnectedWord, (),
                      (Index, Word, StartingX, StartingY, CurrentX, CurrentY, GroupNumber, GroupColor, State, Revealed))

struct ConnectedGroup {
  std::string ConcatenatedWords() const;

  static constexpr WireName WireNames[] = {{"Words", "_words"}};
  int Number = 0;  // from 1
  ConnectedTileColor Color{};
  std::string Theme;
  std::vector<std::string> Words;
  bool Found = false;
  bool Revealed = false;  // its theme may be shown
};
BOOST_DESCRIBE_STRUCT(ConnectedGroup, (), (Number, Color, Theme, Words, Found, Revealed))

struct ConnectedAttemptResult {
  bool Correct() const { return CorrectGroup != 0; }

  int CorrectGroup = 0;             // its number; 0 for a miss
  std::vector<int> AttemptedWords;  // their indices, in the order in which they were selected
};

// The rules. Four words are selected and submitted. If they are a group, they take the highest free row and the others
// close up below; if not, that is a mistake, and at the limit the puzzle is lost.
class ConnectedPuzzle : public BasePuzzle, public Play::MistakeLimit {
public:
  static constexpr std::string_view StoreName = "Tav.Mirel.Domain.Connected.ConnectedPuzzle";
  static constexpr int GroupSize = 4;

  void SetBoard(const Wire::ConnectedModel&);
  // Play begins with nothing selected. A stored puzzle keeps the limits that it was first given.
  void InitPuzzle(int baseMaximumMistakeAmount, int moreMovesValue);
  void InitResult(const std::vector<int>& attemptHistory);  // makes a new puzzle the one that was played so

  bool SelectWord(int index);  // false if four are selected already
  void UnselectWord(int index);
  void UnselectAllWords();
  ConnectedAttemptResult AttemptAnswer();
  void GetMoreMoves();

  // Both are false if there was nothing left to reveal.
  bool PowerUpShowGroup(std::mt19937&);
  bool PowerUpShowWordConnections(std::mt19937&);  // two words of a group at first, then one more each time

  const std::vector<ConnectedWord>& AllWords() const { return _allWords; }
  const std::vector<ConnectedGroup>& AllGroups() const { return _allGroups; }
  const ConnectedGroup& GroupOf(int number) const;
  std::vector<std::vector<ConnectedWord>> BoardGrid() const;  // the words in play, by row from the bottom
  std::vector<ConnectedWord> SelectedWords() const;           // in the order in which they were selected
  const std::vector<int>& AttemptHistory() const { return _attemptHistory; }  // the group found, or 0 for a miss
  const std::vector<int>& FoundGroupIds() const { return _foundGroupIds; }    // in the order found
  bool CanAttempt() const { return selectedWords_.size() == GroupSize; }
  bool AllWordsRevealed() const;
  bool AllGroupsRevealed() const;
  bool Finished() const { return Vitoria() || GaveUp || MistakesUsedUp(); }

  PuzzleType Type() const override { return PuzzleType::Connected; }
  bool Vitoria() const override;
  bool HasPlayerInteraction() const override { return AttemptNumber() > 0; }
  int AttemptNumber() const override { return CurrentMistakes + int(_foundGroupIds.size()); }
  void ResetCursor() override { UnselectAllWords(); }

  void DebugSelectGroup();  // the first that isn't found

  static constexpr WireName WireNames[] = {{"BoardGrid", "_boardGrid"}, {"SelectedWords", "_selectedWords"}};
  bool Initialized = false;
  int PowerUpsUsed = 0;
  int LastRevealedWordIndex = -1;  // the word whose partners the power-up reveals

private:
  void CheckInPlay() const;
  void SetFound(int groupNumber, const std::vector<int>& words);
  void CloseUp();
  std::vector<int> WordsOf(int groupNumber) const;
  std::vector<int> WordsInPlay() const;  // as they lie on the board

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
