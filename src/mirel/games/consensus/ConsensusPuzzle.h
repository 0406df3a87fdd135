#pragma once
#include <optional>

#include "mirel/games/consensus/ConsensusWord.h"
#include "mirel/play/MistakeLimit.h"
#include "mirel/services/values/BasePuzzle.h"
#include "wire/config/PuzzleConfig.h"

namespace Mirel::Consensus {

enum class AttemptResultEnum {
  Invalid,
  Incorrect,
  LetterRevealed,
  Repeated,
  Correct,
  RepeatedWrong,
  LetterRevealedAtWrongAttempt
};

// What a guess or a power-up did. Answers are named by their index.
struct ConsensusAttemptResult {
  AttemptResultEnum Kind{};
  std::optional<int> Answer;            // the one that was meant
  std::vector<int> ExtraRevealsResult;  // those that got letters besides; one may come several times
};

// The rules. The player guesses the most popular answers to a question. Right and wrong guesses uncover letters of the
// answers that are still hidden; at the limit of wrong ones the puzzle is lost.
class ConsensusPuzzle : public BasePuzzle, public Play::MistakeLimit {
public:
  static constexpr std::string_view StoreName = "Tav.Mirel.Domain.Consensus.ConsensusPuzzle";
  static constexpr int InputLimit = 30;

  // Each time the puzzle is opened: takes the limits in force, and puts the most popular answer first.
  void InitPuzzle(const Wire::ConsensusConfigModel&);

  ConsensusAttemptResult AttemptWord(const std::string& typed);  // an error once it is Finished
  ConsensusAttemptResult PowerUpRevealLetters(int answer, int amount);
  void AddAnotherMove();  // an error unless it is lost

  bool Finished() const { return Vitoria() || GaveUp || MistakesUsedUp(); }
  bool ApenasPowerUps() const { return PowerUpsUsed > 0 && !UsouAttempt; }

  PuzzleType Type() const override { return PuzzleType::Consensus; }
  bool Vitoria() const override;
  bool HasPlayerInteraction() const override { return CurrentAttempt > 0; }
  int AttemptNumber() const override { return CurrentAttempt; }

  void DebugLossPuzzle() { CurrentAttempt = CurrentMistakes = MaximumMistakes(); }

  static constexpr WireName WireNames[] = {
      {"Answers", "_respostas"}, {"MoreMovesValue", "MoreAttemptsValue"}, {"MoreMovesBought", "MoreAttemptsBought"}};
  std::string Theme;  // the question
  std::vector<ConsensusWord> Answers;
  std::vector<std::string> FoundWrongWordsList;  // as they were typed
  std::vector<std::string> AttemptedWords;       // guessed right since it was opened
  int CurrentAttempt = 0;
  bool UsouAttempt = false;
  int PowerUpsUsed = 0;
  int LettersPaidFor = 0;  // of a power-up for which the player has yet to choose an answer

  double MinSimilarityPercentage = 0;
  int LettersToShowByCorrectAnswer = 0, LettersToShowByMistake = 0;

private:
  ConsensusAttemptResult Judge(const std::string& typed);
  std::optional<int> GetWordIndex(const std::string& guess) const;
  ConsensusAttemptResult DoCorrectAttemptRoutine(int answer);
  ConsensusAttemptResult DoIncorrectAttemptRoutine(const std::string& typed);
  int GetCandidateIndex() const;
};
BOOST_DESCRIBE_STRUCT(ConsensusPuzzle, (BasePuzzle),
                      (Theme, Answers, FoundWrongWordsList, AttemptedWords, CurrentAttempt, CurrentMistakes,
                       UsouAttempt, PowerUpsUsed, LettersPaidFor, BaseMaximumMistakeAmount, MoreMovesValue,
                       MoreMovesBought, MinSimilarityPercentage, LettersToShowByCorrectAnswer, LettersToShowByMistake))

}
