/*
 * Holds the rules and the progress of one word ladder. Judging a letter and moving on are separate
 * steps: the caller asks ValidarPalavra first and calls AvancarFase itself when the answer is
 * true. The current phase and the current word are both worked out from WordsCompleted.
 */
#include "mirel/games/rungle/RunglePuzzle.h"

#include "platform/text/Culture.h"
#include "platform/text/Letters.h"
#include "platform/text/Text.h"

namespace Mirel::Rungle {

void RunglePuzzle::Create(int tamanho, std::string starterWord, std::vector<RungleFase> fases) {
  auto fits = [tamanho](const RungleFase& fase) {
    return Letters(fase.Resposta).Count() == tamanho && fase.LetraTrocadaIndice >= 0 &&
           fase.LetraTrocadaIndice < tamanho;
  };
  // The id and the language must be set before this call. All checks come before the assignments,
  // so a puzzle that fails them keeps its old words.
  if (PuzzleId == Guid()) throw std::logic_error("id invalido");
  if (IsBlank(Language)) throw std::logic_error("language invalido");
  if (IsBlank(starterWord)) throw std::logic_error("starterWord invalido");
  if (tamanho != Letters(starterWord).Count()) throw std::logic_error("tamanho invalido");
  if (fases.empty() || !std::ranges::all_of(fases, fits)) throw std::logic_error("fases invalido");

  Tamanho = tamanho;
  StarterWord = std::move(starterWord);
  Fases = std::move(fases);
}

void RunglePuzzle::InitMistakeMode(int baseMaximumMistakes, int moreMovesValue) {
  IsMistakesMode = true;
  BaseMaximumMistakeAmount = baseMaximumMistakes;
  ChangeMoreMistakes(moreMovesValue);
}

bool RunglePuzzle::IsNewLetter(std::string_view letter, int letterIndex) const {
  auto& fase = FaseAtual();
  auto& culture = CultureInfo();
  return letterIndex == fase.LetraTrocadaIndice && culture.Lower(letter) == culture.Lower(fase.LetraTrocada);
}

bool RunglePuzzle::BeginsAnswer(std::string_view typed) const {
  auto& culture = CultureInfo();
  return culture.Lower(FaseAtual().Resposta).starts_with(culture.Lower(typed));
}

bool RunglePuzzle::ValidarPalavra(std::string_view letter, int letterIndex) {
  if (TooManyMistakes()) throw std::logic_error("Cannot validate word! Maximum mistakes reached!");

  bool right = IsNewLetter(letter, letterIndex);
  // Against the clock a wrong letter isn't counted.
  if (!right && IsMistakesMode) AddNumeroDeErros();
  return right;
}

void RunglePuzzle::AvancarFase() {
  // PhaseNumber() stops at the last phase, so progress can't run past the end: with 5 phases, 4
  // becomes 5 and 5 stays 5.
  WordsCompleted = PhaseNumber();
  HideHint();
}

void RunglePuzzle::Skip() {
  UsedHints = true;
  SkipAmount++;
  AvancarFase();
}

void RunglePuzzle::ShowHint() {
  ShowingHint = true;
  PowerUpsUsed++;
}

void RunglePuzzle::GetMoreMoves() {
  if (!IsMistakesMode) throw std::logic_error("Game not in Mistakes Mode");
  if (!TooManyMistakes()) throw std::logic_error("Cannot get more moves when there are moves left!");
  if (Vitoria()) throw std::logic_error("Cannot get more moves in game already won!");

  AcceptMoreMistakes();
  PowerUpsUsed++;
}

const std::string& RunglePuzzle::WordAfter(int phases) const {
  // Zero phases give the starter word, and 2 give the answer at index 1. A number beyond the last
  // phase throws.
  return phases == 0 ? StarterWord : Fases.at(phases - 1).Resposta;
}

}
