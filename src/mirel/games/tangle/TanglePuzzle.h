#pragma once
#include <memory>
#include <span>

#include "mirel/services/values/BasePuzzle.h"
#include "pelto/json/Characters.h"
#include "pelto/json/Derived.h"
#include "platform/text/Letters.h"

namespace Mirel::Tangle {

enum class TangleAttemptValidationState { Valid, NotInDictionary, InvalidChangedLettersAmount, MaximumAttemptReached };

enum class TangleLetterState { Correct, Incorrect };  // whether the finishing word has it in the same place

struct TangleLetter {
  bool operator==(const TangleLetter&) const = default;

  char32_t Letter = U' ';
  bool CurrentChanged = false;  // by this step
  TangleLetterState State = TangleLetterState::Incorrect;
};
BOOST_DESCRIBE_STRUCT(TangleLetter, (), (Letter, CurrentChanged, State))

// A step of a ladder.
struct TangleAttempt {
  bool operator==(const TangleAttempt&) const = default;

  static constexpr WireName WireNames[] = {{"Letters", "_letters"}};
  TangleAttemptValidationState ValidationState{};
  int LetterChangedIndex = -1;  // the place of the one letter that it changes; -1 if that isn't exactly one
  std::vector<TangleLetter> Letters;
  std::string Word;
};
BOOST_DESCRIBE_STRUCT(TangleAttempt, (), (ValidationState, LetterChangedIndex, Letters, Word))

// The rules: from the starting word to the finishing word, one letter at a time, each step a real word. All words are
// normalized and in lower case. A move after the end is an error.
class TanglePuzzle : public BasePuzzle {
public:
  static constexpr std::string_view StoreName = "Tav.Mirel.Domain.Tangle.TanglePuzzle";

  void AddValidWords(std::vector<std::string>);  // those of the optimal path count in any case

  TangleAttemptValidationState AttemptWord(const Letters&);  // a refused word changes nothing
  bool ClearPreviousWord();                                  // false if there was none
  void ClearAllWords();

  // The hint reveals the optimal path up to the step after the furthest one that the player has found himself.
  bool HasNextBestTrackElementToReveal() const { return BestTrackRevealedIndex < int(OptimalPath.size()); }
  void PowerUpRevealBestTrackWord();
  std::span<const TangleAttempt> PowerUpGetBestTrackAvaliable() const;
  void PowerUpApplyBestTrackRevealed();  // in place of the player's steps

  // The steps that lead from the starting word over these words.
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
  std::vector<TangleAttempt> WordsAttempted, OptimalPath;  // both without the starting word
  int PowerUpsUsed = 0;
  int BestTrackRevealedIndex = 0;       // how many steps of the optimal path are revealed
  bool HasRequestedSuggestion = false;  // only kept as it was stored

private:
  void CheckNotFinished() const;
  TangleAttempt GetWordValidation(const Letters& word, const Letters& before) const;

  std::shared_ptr<const std::vector<std::string>> validWords_;  // shared, as the puzzle is copied for every save

  BOOST_DESCRIBE_CLASS(TanglePuzzle, (BasePuzzle),
                       (StartingWord, FinishingWord, Finished, HasRequestedSuggestion, PowerUpsUsed, WordsAttempted,
                        OptimalPath, BestTrackRevealedIndex),
                       (), ())
};

}
