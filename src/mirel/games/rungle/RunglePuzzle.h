#pragma once
#include "mirel/play/MistakeLimit.h"
#include "mirel/services/values/BasePuzzle.h"
#include "pelto/json/Derived.h"
#include "wire/puzzle/Rungle.h"

namespace Mirel::Rungle {

using Wire::RungleFase;

// The rules. In each phase one letter of the word changes, as a clue says. It is played against the clock, where wrong
// answers are free, or in mistakes mode, where only a few are allowed.
class RunglePuzzle : public BasePuzzle, public Play::MistakeLimit {
public:
  static constexpr std::string_view StoreName = "Tav.Mirel.Domain.RunglePuzzle.RunglePuzzle";

  void Create(int tamanho, std::string starterWord, std::vector<RungleFase>);  // an error if they make no ladder
  void InitMistakeMode(int baseMaximumMistakes, int moreMovesValue);           // keeps what was made and bought

  bool IsNewLetter(std::string_view letter, int letterIndex) const;
  bool BeginsAnswer(std::string_view typed) const;
  bool ValidarPalavra(std::string_view letter, int letterIndex);  // counts a mistake, but doesn't advance
  void AvancarFase();                                             // on to the next step
  void HideHint() { ShowingHint = false; }
  void Skip();
  void ShowHint();
  void GetMoreMoves();
  void AddMoreTime(float seconds) { ExtraTime += seconds; }

  int PhaseCount() const { return int(Fases.size()); }
  int PhaseNumber() const { return std::min(WordsCompleted + 1, PhaseCount()); }  // from 1
  const RungleFase& FaseAtual() const { return Fases.at(PhaseNumber() - 1); }
  const std::string& WordAfter(int phases) const;
  const std::string& CurrentWord() const { return WordAfter(WordsCompleted); }
  bool TooManyMistakes() const { return IsMistakesMode && MistakesUsedUp(); }

  PuzzleType Type() const override { return PuzzleType::Rungle; }
  bool Vitoria() const override { return !GaveUp && WordsCompleted >= PhaseCount(); }
  bool HasPlayerInteraction() const override { return WordsCompleted > 0; }
  int AttemptNumber() const override { return WordsCompleted; }
  void ResetCursor() override { PuzzleStarted = false; }

  static constexpr WireName WireNames[] = {
      {"Fases", "_fases"}, {"Vitoria", "_vitoria"}, {"BaseMaximumMistakeAmount", "BaseMaximumMistakes"}};
  int Tamanho = 0;  // letters in each word
  std::string StarterWord;
  std::vector<RungleFase> Fases;
  bool PuzzleStarted = false;  // the countdown is over
  int WordsCompleted = 0;
  int SkipAmount = 0;
  int PowerUpsUsed = 0;      // hints, and grants of more mistakes
  bool ShowingHint = false;  // one was bought for this phase
  bool UsedHints = false;    // a phase was skipped, or a tile lit up
  float ExtraTime = 0;       // seconds bought
  bool IsMistakesMode = false;
};
BOOST_DESCRIBE_STRUCT(RunglePuzzle, (BasePuzzle),
                      (Tamanho, StarterWord, Fases, SkipAmount, FaseAtual, ShowingHint, WordsCompleted, PuzzleStarted,
                       CurrentWord, ExtraTime, IsMistakesMode, MoreMovesValue, MoreMovesBought,
                       BaseMaximumMistakeAmount, CurrentMistakes, PowerUpsUsed, UsedHints, Vitoria))

}
