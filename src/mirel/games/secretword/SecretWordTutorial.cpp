/*
 * Supplies the regular and hard mode tutorial steps, as pairs of a text key and a function that
 * draws the picture. The pictures use the same row, theme and tray button widgets as the game,
 * filled with sample words instead of a puzzle. GuessOf turns a Row into such a sample guess, and
 * AddRows lists the guesses in the order given, so a picture must name its rows as they should
 * stand around the secret word.
 */
#include "mirel/games/secretword/SecretWordGame.h"

#include "mirel/games/secretword/AttemptsView.h"
#include "mirel/games/secretword/SecretWordGuessItemController.h"
#include "mirel/play/controls/Tray.h"
#include "mirel/play/keyboard/GuessLine.h"
#include "mirel/widgets/tutorial/Samples.h"
#include "mirel/widgets/tutorial/TutorialPictures.h"
#include "pelto/text/TextKeys.h"
#include "platform/text/Letters.h"

namespace Mirel::SecretWord {

namespace {

using enum Wire::DistanceStatus;
using Guess = Wire::SecretWordAttempt;

// The rows are named after the English sample, in which "monkey" is the secret word.
enum Row { Badger, Giraffe, Lion, Monkey, Mule, Rabbit, Walrus, Secret, SecretBegun };

Tutorial::Samples Samples() { return Tutorial::Samples("SecretWord"); }

// Row doubles as an index into the sample word list and Distances, so all three must keep the same
// order. Negative distances belong to words before the secret one and positive ones to words after
// it: Mule is index 4 and gets 5 and Near.
Guess GuessOf(Row row) {
  constexpr std::pair<int, Wire::DistanceStatus> Distances[] = {{-112, Far}, {-48, OnTheWay}, {-14, Near}, {0, Correct},
                                                                {5, Near},   {41, OnTheWay},  {96, Far}};
  auto words = Samples().List("Words");
  // Secret and SecretBegun are 7 and 8, past the seven distances, so both must return before the
  // lookup below. The empty guess stands for a secret word with nothing revealed.
  if (row == Secret) return {};
  // Cuts by letter codes and not by bytes, so a letter that takes several bytes stays whole.
  // "monkey" becomes "mo", with no distance set.
  if (row == SecretBegun) return {.Word = Letters(Letters(words[Monkey]).Codes.substr(0, 2)).ToString()};
  return {words[row], Distances[row].first, Distances[row].second};
}

void AddTheme(Builder& picture, int made, int allowed) {
  auto& view = AttemptsView::Add(picture);
  view.ShowTheme(Samples().Text("Theme"));
  view.ShowAttempts(made, allowed);
}

void AddRows(Builder& picture, std::initializer_list<Row> rows) {
  auto panel = AddListPanel(picture);
  for (auto row : rows) SecretWordGuessItemController::Add(panel, GuessOf(row));
}

void FirstGuess(Builder picture) {
  AddTheme(picture, /*made=*/0, /*allowed=*/10);
  AddRows(picture, {Secret});
  Play::GuessLine::Add(picture, PuzzleType::SecretWord).SetLetters(GuessOf(Giraffe).Word);
}

// The begun word stands between its two neighbours, and the pointer goes to the tray button that
// reveals letters.
void Reveal(Builder picture) {
  AddRows(picture, {Lion, SecretBegun, Mule});
  auto row = picture.Row({.Padding = {.Left = 120, .Right = 120, .Bottom = 30}});
  Tutorial::PointAt(picture, Play::AddTrayButton(row, "reveal-letter", TextKey::consensus_powerup_reveal_letter).Here);
}

void Won(Builder picture) {
  AddTheme(picture, /*made=*/6, /*allowed=*/10);
  AddRows(picture, {Lion, Monkey, Mule});
}

// Differs from FirstGuess in the limit, 8 attempts instead of 10, and has no guess line.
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
