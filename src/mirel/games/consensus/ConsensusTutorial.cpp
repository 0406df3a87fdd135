/*
 * Draws the tutorial's pictures from playable puzzles, not from fixed images. After builds a
 * puzzle out of sample texts and makes guesses in it with AttemptWord, and the helpers then draw
 * rows from the resulting answers. Each picture builds its own puzzle, so no step depends on an
 * earlier one. ConsensusTutorials pairs every picture with its text, for regular and for hard
 * mode.
 */
#include "mirel/games/consensus/ConsensusGame.h"

#include "mirel/games/consensus/ConsensusGuessItemController.h"
#include "mirel/games/consensus/ConsensusPuzzle.h"
#include "mirel/play/controls/MistakesView.h"
#include "mirel/play/controls/Tray.h"
#include "mirel/play/keyboard/GuessLine.h"
#include "mirel/widgets/controls/Texts.h"
#include "mirel/widgets/tutorial/Samples.h"
#include "mirel/widgets/tutorial/TutorialPictures.h"
#include "pelto/text/TextKeys.h"
#include "platform/text/Spelling.h"

namespace Mirel::Consensus {

namespace {

using enum PuzzlePlayMode;

Tutorial::Samples Samples() { return Tutorial::Samples("Consensus"); }

// Guesses the first answers right, and then tries a wrong word if `Wrong` is set.
struct Guesses {
  int Right = 0;
  bool Wrong = false;
};

// The order matters: the mode and the answers are set before InitPuzzle, and the guesses come
// after it. For example, {.Right = 1, .Wrong = true} tries the first answer and then the sample's
// wrong word.
ConsensusPuzzle After(Guesses guesses, PuzzlePlayMode mode = DailyRegular) {
  // One share for each sample answer, in the same order. The index isn't checked, so the sample
  // list must not have more than four answers.
  constexpr double Shares[] = {38, 27, 16, 9};
  auto samples = Samples();
  ConsensusPuzzle puzzle;
  puzzle.Language = samples.Language;
  puzzle.PuzzlePlayMode = mode;
  puzzle.Theme = samples.Text("Question");
  for (int index = 0; auto& text : samples.List("Answers")) {
    // Rn holds the typed spelling, and R keeps the text as it is shown. The guesses below use Rn,
    // so they match what a player would enter.
    auto typed = Spelling(samples.Language).Typed(text).ToString();
    puzzle.Answers.push_back({.Resposta = {.Rn = typed, .R = text}, .Percent = Shares[index++]});
  }
  puzzle.InitPuzzle({.MaxMistakes = 3, .MinSimilarityPercentage = 1, .LettersToShowByMistake = 1});
  // Right must not exceed the number of answers, because the loop doesn't check it.
  for (int index = 0; index < guesses.Right; index++) puzzle.AttemptWord(puzzle.Answers[index].Resposta.Rn);
  if (guesses.Wrong) puzzle.AttemptWord(samples.Text("Wrong"));
  return puzzle;
}

void AddPuzzle(Builder picture, const ConsensusPuzzle& puzzle) {
  AddQuestion(picture, puzzle.Theme);
  AddAnswerRows(picture, puzzle.Answers);
}

// The guess line holds the whole first answer, but no guess has been made, so the rows still show
// the puzzle at its start.
void Typing(Builder picture) {
  auto answers = After({}).Answers;
  AddAnswerRows(picture, answers);
  Play::GuessLine::Add(picture, PuzzleType::Consensus).SetLetters(answers.front().Resposta.Rn);
}

void Mistake(Builder picture) {
  Play::MistakesView::Add(picture).Show(TextKey::sudoku_mistakes, /*made=*/1, /*allowed=*/5);
  AddAnswerRows(picture, After({.Right = 1, .Wrong = true}).Answers);
}

void PowerUp(Builder picture) {
  auto puzzle = After({.Right = 1, .Wrong = true});
  // The letters are revealed before the rows are built, so the picture shows the result of the
  // power-up next to the button that gives it.
  puzzle.PowerUpRevealLetters(/*answer=*/2, /*amount=*/3);
  AddAnswerRows(picture, puzzle.Answers);
  auto row = picture.Row({.Padding = {.Left = 100, .Right = 100, .Bottom = 30}});
  Tutorial::PointAt(picture,
                    Play::AddTrayButton(row, "reveal-letters", TextKey::consensus_powerup_reveal_letters).Here);
}

// This picture needs four sample answers. Together with the limit set by Shares, the list must
// have exactly four.
void Won(Builder picture) { AddPuzzle(picture, After({.Right = 4})); }

}

// The pictures are passed as functions, so building this config creates no puzzle yet. The hard
// steps pass DailyHard to After, which stores it in the puzzle before InitPuzzle runs.
Tutorial::PuzzleOnboardingConfig ConsensusTutorials() {
  return {
      .Regular =
          {
              {TextKey::consensus_onboarding_step_0, [](Builder ui) { AddPuzzle(ui, After({})); }},
              {TextKey::consensus_onboarding_step_1, Typing},
              {TextKey::consensus_onboarding_step_2, [](Builder ui) { AddPuzzle(ui, After({.Right = 1})); }},
              {TextKey::consensus_onboarding_step_4, Mistake},
              {TextKey::consensus_tutorial_step_5, PowerUp},
              {TextKey::consensus_onboarding_step_5, Won},
          },
      .Hard =
          {
              {TextKey::hard_mode_consensus_tutorial_step_0, [](Builder ui) { AddPuzzle(ui, After({}, DailyHard)); }},
              {TextKey::hard_mode_consensus_tutorial_step_1,
               [](Builder ui) { AddPuzzle(ui, After({.Right = 1, .Wrong = true}, DailyHard)); }},
          },
  };
}

}
