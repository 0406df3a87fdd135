#include "mirel/games/consensus/ConsensusTutorial.h"

#include "mirel/games/consensus/ConsensusGuessItemController.h"
#include "mirel/games/consensus/ConsensusPuzzle.h"
#include "mirel/play/controls/MistakesView.h"
#include "mirel/play/controls/Tray.h"
#include "mirel/play/keyboard/GuessInputController.h"
#include "mirel/widgets/controls/Texts.h"
#include "mirel/widgets/tutorial/TutorialPictures.h"

namespace Mirel::Consensus {

namespace {

using enum PuzzlePlayMode;

ConsensusPuzzle After(std::initializer_list<const char*> guesses, PuzzlePlayMode mode = DailyRegular) {
  ConsensusPuzzle puzzle;
  puzzle.PuzzlePlayMode = mode;
  puzzle.Theme = "What do you take to the beach?";
  for (auto [text, percent] : {std::pair{"towel", 38.0}, {"sunscreen", 27.0}, {"umbrella", 16.0}, {"hat", 9.0}})
    puzzle.Answers.push_back({.Resposta = {text, text}, .Percent = percent});
  puzzle.InitPuzzle({.MaxMistakes = 3, .MinSimilarityPercentage = 1, .LettersToShowByMistake = 1});
  for (auto* guess : guesses) puzzle.AttemptWord(guess);
  return puzzle;
}

void AddPuzzle(Builder picture, const ConsensusPuzzle& puzzle) {
  AddQuestion(picture, puzzle.Theme);
  AddAnswerRows(picture, puzzle.Answers);
}

void Typing(Builder picture) {
  AddAnswerRows(picture, After({}).Answers);
  Play::GuessInputController::Add(picture, PuzzleType::Consensus).SetLetters("towel");
}

void Mistake(Builder picture) {
  Play::MistakesView::Add(picture).Show(TextKey::secretword_attempts_text, /*made=*/1, /*allowed=*/5);
  AddAnswerRows(picture, After({"towel", "skis"}).Answers);
}

void PowerUp(Builder picture) {
  auto puzzle = After({"towel", "skis"});
  puzzle.PowerUpRevealLetters(/*answer=*/2, /*amount=*/3);
  AddAnswerRows(picture, puzzle.Answers);
  auto row = picture.Row({.Padding = {.Left = 100, .Right = 100, .Bottom = 30}});
  Tutorial::PointAt(picture,
                    Play::AddTrayButton(row, "reveal-letters", TextKey::consensus_powerup_reveal_letters).Here);
}

void Won(Builder picture) { AddPuzzle(picture, After({"towel", "sunscreen", "umbrella", "hat"})); }

}

Tutorial::PuzzleOnboardingConfig ConsensusTutorials() {
  return {
      .Regular =
          {
              {TextKey::consensus_onboarding_step_0, [](Builder ui) { AddPuzzle(ui, After({})); }},
              {TextKey::consensus_onboarding_step_1, Typing},
              {TextKey::consensus_onboarding_step_2, [](Builder ui) { AddPuzzle(ui, After({"towel"})); }},
              {TextKey::consensus_onboarding_step_4, Mistake},
              {TextKey::consensus_tutorial_step_5, PowerUp},
              {TextKey::consensus_onboarding_step_5, Won},
          },
      .Hard =
          {
              {TextKey::hard_mode_consensus_tutorial_step_0, [](Builder ui) { AddPuzzle(ui, After({}, DailyHard)); }},
              {TextKey::hard_mode_consensus_tutorial_step_1,
               [](Builder ui) { AddPuzzle(ui, After({"towel", "skis"}, DailyHard)); }},
          },
  };
}

}
