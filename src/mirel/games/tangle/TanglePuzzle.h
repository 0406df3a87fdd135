#pragma once
#include <memory>
#include <span>

#include "mirel/services/values/BasePuzzle.h"
#include "pelto/json/Characters.h"
#include "pelto/json/Derived.h"
#include "platform/text/Letters.h"

namespace Mirel::Tangle {

enum class TangleAttemptValidationState { Valid, NotInDictionary, InvalidChangedLettersAmount, MaximumAttemptReached };

enum class TangleLetterState { Correct, Incorrect };

struct TangleLetter {
  bool operator==(const TangleLetter&) const = default;

  char32_t Letter = U' ';
  bool CurrentChanged = false;
  TangleLetterState State = TangleLetterState::Incorrect;
};
BOOST_DESCRIBE_STRUCT(TangleLetter, (), (Letter, CurrentChanged, State))

struct TangleAttempt {
  bool operator==(const TangleAttempt&) const = default;

  static constexpr WireName WireNames[] = {{"Letters", "_letters"}};
  TangleAttemptValidationState ValidationState{};
  int LetterChangedIndex = -1;  // -1 unless exactly one letter was changed
  std::vector<TangleLetter> Letters;
  std::string Word;
};
BOOST_DESCRIBE_STRUCT(TangleAttempt, (), (ValidationState, LetterChangedIndex, Letters, Word))

// Each step changes one letter and gives a word of the dictionary. All words are normalized and in lower case.
class TanglePuzzle : public BasePuzzle {
public:
  static constexpr std::string_view StoreName = "Tav.Mirel.Domain.Tangle.TanglePuzzle";

  void AddValidWords(std::vector<std::string>);  // the words of the optimal path are always valid

  TangleAttemptValidationState AttemptWord(const Letters&);  // an invalid word changes nothing
  bool ClearPreviousWord();                                  // false if there is none
  void ClearAllWords();

  // The hint reveals the optimal path, up to the step after the last one that the player has found.
  bool HasNextBestTrackElementToReveal() const { return BestTrackRevealedIndex < int(OptimalPath.size()); }
  void PowerUpRevealBestTrackWord();
  std::span<const TangleAttempt> PowerUpGetBestTrackAvaliable() const;
  void PowerUpApplyBestTrackRevealed();  // replaces the player's steps with the revealed ones

  // Returns the steps from the starting word through these words.
  std::vector<TangleAttempt> StepsOver(const std::vector<std::string>& words) const;
  const std::string& LastWord() const { return WordsAttempted.empty() ? StartingWord : WordsAttempted.back().Word; }
  int Length() const { return Letters(FinishingWord).Count(); }
  int MaximumAttempts() const { return IsDailyHard() ? int(OptimalPath.size()) : 30; }
  bool HasReachedAttemptsLimit() const { return AttemptNumber() >= MaximumAttempts(); }
  bool Finished() const { return GaveUp || Vitoria(); }
  bool OptimalSolution() const { return Vitoria() && WordsAttempted.size() <= OptimalPath.size(); }

  PuzzleType Type() const override { return PuzzleType::Tangle; }
  bool Vitoria() const override { return !GaveUp && HasPlayerInteraction() && LastWord() == FinishingWord; }
  bool HasPlayerInteraction() const override { return !WordsAttempted.empty(); }
  int AttemptNumber() const override { return int(WordsAttempted.size()); }

  std::string StartingWord, FinishingWord;
  static constexpr WireName WireNames[] = {{"WordsAttempted", "_wordsAttempted"}, {"OptimalPath", "_optimalPath"}};
  std::vector<TangleAttempt> WordsAttempted, OptimalPath;  // both leave out the starting word
  int PowerUpsUsed = 0;
  int BestTrackRevealedIndex = 0;       // the number of revealed steps
  bool HasRequestedSuggestion = false;  // not used; kept for stored puzzles

private:
  void CheckNotFinished() const;
  TangleAttempt GetWordValidation(const Letters& word, const Letters& before) const;

  std::shared_ptr<const std::vector<std::string>> validWords_;  // shared, because each save copies the puzzle

  BOOST_DESCRIBE_CLASS(TanglePuzzle, (BasePuzzle),
                       (StartingWord, FinishingWord, Finished, HasRequestedSuggestion, PowerUpsUsed, WordsAttempted,
                        OptimalPath, BestTrackRevealedIndex),
                       (), ())
};

}
