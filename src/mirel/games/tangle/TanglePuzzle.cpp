#include "mirel/games/tangle/TanglePuzzle.h"

namespace Mirel::Tangle {

std::optional<int> LetterChangedIndex(const Letters& from, const Letters& to) {
  if (from.Count() != to.Count()) return {};

  std::optional<int> changed;
  for (int place = 0; place < from.Count(); place++) {
    if (from[place] == to[place]) continue;
    if (changed) return {};
    changed = place;
  }
  return changed;
}

void TanglePuzzle::AddValidWords(std::vector<std::string> words) {
  words.insert(words.end(), OptimalPath.begin(), OptimalPath.end());
  validWords_ = std::make_shared<const std::vector<std::string>>(std::move(words));
}

void TanglePuzzle::CheckNotFinished() const {
  if (Finished()) throw std::logic_error("Game is already finished!");
}

TangleAttemptValidationState TanglePuzzle::AttemptWord(const Letters& typed) {
  using enum TangleAttemptValidationState;
  CheckNotFinished();
  if (typed.Count() != Length()) throw std::logic_error("Word cannot be of different size than correct word word.");

  auto word = typed.Lower(CultureInfo()).ToString();
  if (!std::ranges::count(*validWords_, word)) return NotInDictionary;
  if (HasReachedAttemptsLimit()) return MaximumAttemptReached;
  if (!LetterChangedIndex(LastWord(), word)) return InvalidChangedLettersAmount;

  WordsAttempted.push_back(word);
  return Valid;
}

bool TanglePuzzle::ClearPreviousWord() {
  CheckNotFinished();
  if (WordsAttempted.empty()) return false;
  WordsAttempted.pop_back();
  return true;
}

void TanglePuzzle::ClearAllWords() {
  CheckNotFinished();
  WordsAttempted.clear();
}

void TanglePuzzle::PowerUpRevealBestTrackWord() {
  if (!HasNextBestTrackElementToReveal()) throw std::logic_error("Todo o best track já foi revelado para o jogador");

  int known = BestTrackRevealedIndex;
  for (int step = known; step + 1 < int(OptimalPath.size()); step++)
    if (std::ranges::count(WordsAttempted, OptimalPath[step])) known = step + 1;
  BestTrackRevealedIndex = known + 1;
  PowerUpsUsed++;
}

std::span<const std::string> TanglePuzzle::PowerUpGetBestTrackAvaliable() const {
  return std::span(OptimalPath).first(BestTrackRevealedIndex);
}

void TanglePuzzle::PowerUpApplyBestTrackRevealed() {
  CheckNotFinished();
  auto revealed = PowerUpGetBestTrackAvaliable();
  WordsAttempted.assign(revealed.begin(), revealed.end());
}

}
