#pragma once
#include "mirel/play/MistakeLimit.h"
#include "mirel/services/values/BasePuzzle.h"
#include "pelto/json/Derived.h"
#include "wire/puzzle/Rungle.h"

namespace Mirel::Rungle {

using Wire::RungleFase;

// Each clue asks for a word that differs from the last one in one letter. There is a limit of time or of mistakes.
class RunglePuzzle : public BasePuzzle, public Play::MistakeLimit {
public:
  static constexpr std::string_view StoreName = "Tav.Mirel.Domain.RunglePuzzle.RunglePuzzle";

  // Throws an exception if the words don't make a ladder.
  void Create(int tamanho, std::string starterWord, std::vector<RungleFase>);
  // Keeps the mistakes that were made or bought before.
  void InitMistakeMode(int baseMaximumMistakes, int moreMovesValue);

  bool IsNewLetter(std::string_view letter, int letterIndex) const;
  bool BeginsAnswer(std::string_view typed) const;
  // Counts a mistake if the letter is wrong; doesn't go on to the next phase.
  bool ValidarPalavra(std::string_view letter, int letterIndex);
  void AvancarFase();
  void HideHint() { ShowingHint = false; }
  void Skip();
  void ShowHint();
  void GetMoreMoves();
  void AddMoreTime(float seconds) { ExtraTime += seconds; }

  int PhaseCount() const { return int(Fases.size()); }
  int PhaseNumber() const { return std::min(WordsCompleted + 1, PhaseCount()); }  // the first phase is 1
  const RungleFase& FaseAtual() const { return Fases.at(PhaseNumber() - 1); }
  const std::string& WordAfter(int phases) const;
  const std::string& CurrentWord() const { return WordAfter(WordsCompleted); }
  bool TooManyMistakes() const { return IsMistakesMode && MistakesUsedUp(); }

  PuzzleType Type() const override { return PuzzleType::Rungle; }
  bool Vitoria() const override { return !GaveUp && WordsCompleted >= PhaseCount(); }
  bool HasPlayerInteraction() const override { return WordsCompleted > 0; }
  int AttemptNumber() const override { return WordsCompleted; }

  static constexpr WireName WireNames[] = {
      {"Fases", "_fases"}, {"Vitoria", "_vitoria"}, {"BaseMaximumMistakeAmount", "BaseMaximumMistakes"}};
  int Tamanho = 0;  // the number of letters in each word
  std::string StarterWord;
  std::vector<RungleFase> Fases;
  bool PuzzleStarted = false;  // the countdown is over
  int WordsCompleted = 0;
  int SkipAmount = 0;
  int PowerUpsUsed = 0;      // counts hints and purchases of more mistakes
  bool ShowingHint = false;  // the player has bought a hint for this phase
  bool UsedHints = false;    // the player has skipped a phase or was shown which tile changes
  float ExtraTime = 0;       // in seconds; the player has bought it
  bool IsMistakesMode = false;
};
BOOST_DESCRIBE_STRUCT(RunglePuzzle, (BasePuzzle),
                      (Tamanho, StarterWord, Fases, SkipAmount, FaseAtual, ShowingHint, WordsCompleted, PuzzleStarted,
                       CurrentWord, ExtraTime, IsMistakesMode, MoreMovesValue, MoreMovesBought,
                       BaseMaximumMistakeAmount, CurrentMistakes, PowerUpsUsed, UsedHints, Vitoria))

}
