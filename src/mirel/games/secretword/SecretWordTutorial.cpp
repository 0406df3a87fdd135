#include "mirel/games/secretword/SecretWordTutorial.h"

#include "mirel/games/secretword/AttemptsView.h"
#include "mirel/games/secretword/SecretWordGuessItemController.h"
#include "mirel/play/controls/Tray.h"
#include "mirel/play/keyboard/GuessInputController.h"
#include "mirel/widgets/tutorial/TutorialPictures.h"

namespace Mirel::SecretWord {

namespace {

using enum Wire::DistanceStatus;
using Guess = Wire::SecretWordAttempt;

// The secret word is "monkey".
const Guess Secret, Found{"monkey", 0, Correct};
const Guess Badger{"badger", -112, Far}, Giraffe{"giraffe", -48, OnTheWay}, Lion{"lion", -14, Near};
const Guess Mule{"mule", 5, Near}, Rabbit{"rabbit", 41, OnTheWay}, Walrus{"walrus", 96, Far};

void AddTheme(Builder& picture, int made, int allowed) {
  auto& view = AttemptsView::Add(picture);
  view.ShowTheme("Mammals");
  view.ShowAttempts(made, allowed);
}

void AddRows(Builder& picture, std::initializer_list<Guess> rows) {
  auto panel = AddListPanel(picture);
  for (auto& row : rows) SecretWordGuessItemController::Add(panel, row);
}

void FirstGuess(Builder picture) {
  AddTheme(picture, /*made=*/0, /*allowed=*/10);
  AddRows(picture, {Secret});
  Play::GuessInputController::Add(picture, PuzzleType::SecretWord).SetLetters("giraffe");
}

void Reveal(Builder picture) {
  AddRows(picture, {Lion, {.Word = "mo"}, Mule});
  auto row = picture.Row({.Padding = {.Left = 120, .Right = 120, .Bottom = 30}});
  Tutorial::PointAt(picture, Play::AddTrayButton(row, "reveal-letter", TextKey::consensus_powerup_reveal_letter).Here);
}

void Won(Builder picture) {
  AddTheme(picture, /*made=*/6, /*allowed=*/10);
  AddRows(picture, {Lion, Found, Mule});
}

void FewerTries(Builder picture) {
  AddTheme(picture, /*made=*/0, /*allowed=*/8);
  AddRows(picture, {Secret});
}

}

Tutorial::PuzzleOnboardingConfig SecretWordTutorials() {
  return {
      .Regular =
          {
              {TextKey::secret_word_onboarding_step_0, FirstGuess},
              {TextKey::secret_word_onboarding_step_1,
               [](Builder ui) { AddRows(ui, {Badger, Giraffe, Secret, Walrus}); }},
              {TextKey::secret_word_onboarding_step_2, [](Builder ui) { AddRows(ui, {Giraffe, Lion, Secret}); }},
              {TextKey::secret_word_onboarding_step_3, [](Builder ui) { AddRows(ui, {Lion, Secret, Mule}); }},
              {TextKey::secret_word_onboarding_step_4,
               [](Builder ui) { AddRows(ui, {Badger, Giraffe, Lion, Secret}); }},
              {TextKey::secretword_tutorial_step_9, Reveal},
              {TextKey::secret_word_onboarding_step_6, Won},
          },
      .Hard =
          {
              {TextKey::hard_mode_secretword_tutorial_step_1, FewerTries},
              {TextKey::hard_mode_secretword_tutorial_step_2,
               [](Builder ui) { AddRows(ui, {Lion, Secret, Mule, Rabbit}); }},
          },
  };
}

}
