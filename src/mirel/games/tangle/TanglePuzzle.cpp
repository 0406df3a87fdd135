/*
 * Checks typed words against the last word, the dictionary and the limit of attempts, and keeps
 * the list of accepted steps. GetWordValidation compares two neighbouring words; AttemptWord uses
 * it for typing and StepsOver for rebuilding a stored path. The hint works on the optimal path
 * beside this list and replaces the list when it is applied. Both words and the optimal path must
 * be set, and AddValidWords called, before the first attempt.
 */
#include "mirel/games/tangle/TanglePuzzle.h"

namespace Mirel::Tangle {

TangleAttempt TanglePuzzle::GetWordValidation(const Letters& word, const Letters& before) const {
  Letters goal(FinishingWord);
  TangleAttempt step{.Word = word.ToString()};
  int changes = 0;
  for (int place = 0; place < std::min(word.Count(), before.Count()); place++) {
    bool changed = word[place] != before[place];
    bool correct = place < goal.Count() && word[place] == goal[place];
    step.Letters.push_back({word[place], changed, correct ? TangleLetterState::Correct : TangleLetterState::Incorrect});
    if (changed) step.LetterChangedIndex = place;
    changes += changed;
  }
  // Repeating the word before gives 0 changes and is as invalid as 2. From "card" to "cart" there
  // is 1 change, and the index stays 3.
  if (changes != 1 || word.Count() != before.Count()) {
    step.LetterChangedIndex = -1;
    step.ValidationState = TangleAttemptValidationState::InvalidChangedLettersAmount;
  }
  return step;
}

// The starting and finishing words must be set first, since they decide the changes and the letter
// states. Invalid steps are kept in the result with their state.
std::vector<TangleAttempt> TanglePuzzle::StepsOver(const std::vector<std::string>& words) const {
  std::vector<TangleAttempt> steps;
  for (std::string_view before = StartingWord; auto& word : words) {
    steps.push_back(GetWordValidation(word, before));
    before = word;
  }
  return steps;
}

// Replaces the earlier list, and takes in the optimal path as it is now, so the path must be
// filled before.
void TanglePuzzle::AddValidWords(std::vector<std::string> words) {
  for (auto& step : OptimalPath) words.push_back(step.Word);
  validWords_ = std::make_shared<const std::vector<std::string>>(std::move(words));
}

void TanglePuzzle::CheckNotFinished() const {
  if (Finished()) throw std::logic_error("Game is already finished!");
}

TangleAttemptValidationState TanglePuzzle::AttemptWord(const Letters& typed) {
  using enum TangleAttemptValidationState;
  CheckNotFinished();
  if (typed.Count() != Length()) throw std::logic_error("Word cannot be of different size than correct word word.");

  auto step = GetWordValidation(typed.Lower(CultureInfo()), LastWord());
  // The dictionary comes first: at the limit, an unknown word is still reported as
  // NotInDictionary.
  if (!std::ranges::count(*validWords_, step.Word)) return NotInDictionary;
  if (HasReachedAttemptsLimit()) return MaximumAttemptReached;
  if (step.ValidationState == Valid) WordsAttempted.push_back(step);
  return step.ValidationState;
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

  // A path word counts wherever it stands among the player's steps. If nothing is revealed and the
  // player has the first two path words, known becomes 2 and three steps are revealed. The loop
  // stops before the last path step, so the result can't exceed the path's size.
  int known = BestTrackRevealedIndex;
  for (int step = known; step + 1 < int(OptimalPath.size()); step++)
    if (std::ranges::count(WordsAttempted, OptimalPath[step].Word, &TangleAttempt::Word)) known = step + 1;
  BestTrackRevealedIndex = known + 1;
  PowerUpsUsed++;
}

// The span looks into OptimalPath and is valid until that vector changes.
std::span<const TangleAttempt> TanglePuzzle::PowerUpGetBestTrackAvaliable() const {
  return std::span(OptimalPath).first(BestTrackRevealedIndex);
}

void TanglePuzzle::PowerUpApplyBestTrackRevealed() {
  CheckNotFinished();
  auto revealed = PowerUpGetBestTrackAvaliable();
  WordsAttempted.assign(revealed.begin(), revealed.end());
}

}
