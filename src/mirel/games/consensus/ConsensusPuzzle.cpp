/*
 * Runs the rules of the guessing game: it matches typed words with the answers, hands out letters
 * and decides when the game is won. InitPuzzle must come first, since it gives each answer the
 * Index that later serves as its subscript in Answers. AttemptWord has Judge sort a guess into
 * found, repeated or wrong, and the routine for that case changes the answers and reports which
 * ones got letters. CurrentMistakes in turn shifts where the search for the next answer to hint
 * begins.
 */
#include "mirel/games/consensus/ConsensusPuzzle.h"

#include "pelto/util/Similarity.h"
#include "platform/text/Culture.h"

namespace Mirel::Consensus {

using enum AttemptResultEnum;

// After the first hint each word of the answer shows a letter. The letter of the first word is free.
static int LettersForMistake(const ConsensusWord& answer) {
  if (answer.LengthRevealed > 0) return 1;
  // "Rio de Janeiro" has two gaps and gets 2 letters at its first mistake hint; a one-word answer
  // has none, which is raised to 1.
  auto gaps = std::ranges::count_if(answer.Resposta.R, [](char sign) { return sign == ' ' || sign == '-'; });
  return std::max(int(gaps), 1);
}

void ConsensusPuzzle::InitPuzzle(const Wire::ConsensusConfigModel& config) {
  AttemptedWords.clear();
  BaseMaximumMistakeAmount = config.MaxMistakes;
  ChangeMoreMistakes(config.MoreMistakes);
  MinSimilarityPercentage = config.MinSimilarityPercentage;
  LettersToShowByCorrectAnswer = config.LettersToShowByCorrectAnswer;
  LettersToShowByMistake = config.LettersToShowByMistake;

  // A stable sort keeps answers with equal percentages in their order, so that each has the same
  // Index when a saved puzzle is opened again.
  std::ranges::stable_sort(Answers, std::greater(), &ConsensusWord::Percent);
  for (int index = 0; auto& answer : Answers) {
    answer.Index = index++;
    answer.HardMode = IsDailyHard();
  }
}

bool ConsensusPuzzle::Vitoria() const { return std::ranges::all_of(Answers, &ConsensusWord::Revealed); }

ConsensusAttemptResult ConsensusPuzzle::AttemptWord(const std::string& typed) {
  if (Finished()) throw std::logic_error("Game is already Finished!");
  auto result = Judge(typed);
  // The mistake is counted after Judge, so GetCandidateIndex has still used the old
  // CurrentMistakes to choose the hints for this guess.
  if (result.Kind == LetterRevealedAtWrongAttempt) AddNumeroDeErros();
  if (result.Kind != Repeated) CurrentAttempt++;
  UsouAttempt = true;
  return result;
}

ConsensusAttemptResult ConsensusPuzzle::Judge(const std::string& typed) {
  auto lower = [&](const std::string& text) { return CultureInfo().Lower(text); };
  if (auto answer = GetWordIndex(lower(typed))) {
    if (Answers[*answer].Revealed) return {.Kind = Repeated, .Answer = answer};
    return DoCorrectAttemptRoutine(*answer);
  }
  // The list keeps the words as typed, so both sides are lowered: "Casa" repeats "casa".
  if (std::ranges::count(FoundWrongWordsList, lower(typed), lower) > 0) return {.Kind = RepeatedWrong};
  return DoIncorrectAttemptRoutine(typed);
}

// Among equally similar answers, an answer comes before its other wordings, and a popular one before a rare one.
std::optional<int> ConsensusPuzzle::GetWordIndex(const std::string& guess) const {
  if (guess.empty()) return {};
  std::optional<int> chosen;
  double best = 0;
  auto consider = [&](const std::string& text, int index) {
    double similarity = Similarity(CultureInfo().Lower(text), guess);
    // Only a strictly better similarity replaces the choice, which lets the earlier candidate win
    // a tie. Since best starts at 0, a similarity of 0 is no match even if the minimum is 0.
    if (similarity <= best || similarity < MinSimilarityPercentage) return;
    best = similarity;
    chosen = index;
  };
  for (auto& answer : Answers) consider(answer.Resposta.Rn, answer.Index);
  for (auto& answer : Answers)
    for (auto& form : answer.RespostasAlternativas) consider(form, answer.Index);
  return chosen;
}

ConsensusAttemptResult ConsensusPuzzle::DoCorrectAttemptRoutine(int answer) {
  Answers[answer].Revealed = true;
  AttemptedWords.push_back(Answers[answer].Resposta.Rn);
  ConsensusAttemptResult result{.Kind = Correct, .Answer = answer};
  // Each pass searches again, so a letter given in one pass counts in the next, and an index can
  // be listed twice.
  for (int pass = 0; pass < LettersToShowByCorrectAnswer; pass++) {
    auto& hinted = Answers[GetCandidateIndex()];
    hinted.RevealLetters(1);
    result.ExtraRevealsResult.push_back(hinted.Index);
  }
  return result;
}

ConsensusAttemptResult ConsensusPuzzle::DoIncorrectAttemptRoutine(const std::string& typed) {
  FoundWrongWordsList.push_back(typed);
  ConsensusAttemptResult result{.Kind = LetterRevealedAtWrongAttempt};
  for (int pass = 0; pass < LettersToShowByMistake; pass++) {
    auto& hinted = Answers[GetCandidateIndex()];
    hinted.RevealLetters(LettersForMistake(hinted));
    result.ExtraRevealsResult.push_back(hinted.Index);
  }
  return result;
}

// Returns the hidden answer with the fewest letters. The search begins one place further on after each mistake.
int ConsensusPuzzle::GetCandidateIndex() const {
  int count = int(Answers.size());
  auto indexAt = [&](int step) { return (CurrentMistakes + step) % count; };
  auto lettersAt = [&](int step) {
    auto& answer = Answers[indexAt(step)];
    return answer.Revealed ? std::numeric_limits<int>::max() : answer.LengthRevealed;
  };
  // The first of equal minimums wins. With 5 answers and 7 mistakes the search order is 2, 3, 4,
  // 0, 1. Found answers count as the largest int, so one is chosen only when nothing is hidden.
  return indexAt(std::ranges::min(std::views::iota(0, count), {}, lettersAt));
}

ConsensusAttemptResult ConsensusPuzzle::PowerUpRevealLetters(int answer, int amount) {
  // A found answer is refused before the power-up is counted.
  if (Answers.at(answer).Revealed) return {.Kind = Invalid};
  PowerUpsUsed++;
  Answers[answer].RevealLetters(amount);
  return {.Kind = LetterRevealed, .Answer = answer};
}

void ConsensusPuzzle::AddAnotherMove() {
  if (Vitoria()) throw std::logic_error("Jogo já teve vitória!");
  if (!MistakesUsedUp()) throw std::logic_error("Jogo ainda tem tentativas disponiveis!");
  AcceptMoreMistakes();
}

}
