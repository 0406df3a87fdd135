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

// The numbers are indices of answers.
struct ConsensusAttemptResult {
  AttemptResultEnum Kind{};
  std::optional<int> Answer;            // the answer that was guessed or chosen
  std::vector<int> ExtraRevealsResult;  // the other answers that got letters, once for each time
};

// The player guesses the most popular answers to a question. Each guess reveals letters of the hidden answers.
class ConsensusPuzzle : public BasePuzzle, public Play::MistakeLimit {
public:
  static constexpr std::string_view StoreName = "Tav.Mirel.Domain.Consensus.ConsensusPuzzle";
  static constexpr int InputLimit = 30;

  // Called each time the puzzle is opened. Sorts the answers, the most popular first.
  void InitPuzzle(const Wire::ConsensusConfigModel&);

  ConsensusAttemptResult AttemptWord(const std::string& typed);  // throws if the puzzle is Finished
  ConsensusAttemptResult PowerUpRevealLetters(int answer, int amount);
  void AddAnotherMove();  // throws unless the puzzle is lost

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
  std::vector<std::string> FoundWrongWordsList;  // as the player typed them
  std::vector<std::string> AttemptedWords;       // the answers that were guessed since the puzzle was opened
  int CurrentAttempt = 0;
  bool UsouAttempt = false;
  int PowerUpsUsed = 0;
  int LettersPaidFor = 0;  // letters of a power-up for which the player hasn't chosen an answer yet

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
