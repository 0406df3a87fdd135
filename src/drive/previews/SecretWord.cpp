/*
 * Shows a game of guessing a secret word from how far away each guess lies. A table of guesses and
 * a puzzle factory feed the scene, and the scene function returns the input line so that each
 * preview can put its own letters there. Other previews try very long texts, the text field alone
 * and the completion screen.
 */
#include "drive/previews/Completion.h"
#include "drive/previews/Header.h"
#include "drive/previews/Previews.h"
#include "mirel/games/secretword/SecretWordGame.h"
#include "mirel/games/secretword/SecretWordKeyboardInputController.h"
#include "mirel/games/secretword/SecretWordPuzzleScene.h"
#include "mirel/games/secretword/SecretWordService.h"
#include "mirel/play/keyboard/InputController.h"
#include "mirel/widgets/scene/EntryLeaveVfx.h"

namespace Drive {

namespace {

using namespace Mirel::SecretWord;
using enum Wire::DistanceStatus;
using Guesses = std::vector<Wire::SecretWordAttempt>;

// A distance is negative for a word that comes before "monkey" in the alphabet and positive for
// one after it. The band follows its size without the sign: 7 and 23 are Near, 68 and 92 OnTheWay,
// 164 and 187 Far. New guesses should keep to this.
const Guesses Animals{{"badger", -187, Far}, {"giraffe", -92, OnTheWay}, {"lobster", -23, Near},
                      {"mule", 7, Near},     {"raccoon", 68, OnTheWay},  {"walrus", 164, Far}};

SecretWordPuzzle Begun(std::string theme, const Guesses& guesses) {
  SecretWordPuzzle puzzle;
  puzzle.Tema = std::move(theme);
  puzzle.PalavraSecreta = {"monkey", "monkey"};
  puzzle.RevealedLetters = 2;
  // The band and the distance change places here, because the puzzle's attempts take them in the
  // opposite order to the table.
  for (auto& [word, distance, band] : guesses) puzzle.AttemptsResults.push_back({word, word, band, distance});
  return puzzle;
}

Mirel::Play::GuessLine& AddPuzzle(Builder& page, const SecretWordPuzzle& puzzle, int allowed) {
  auto& scene = page.Add(SecretWordPuzzleSceneTemplate);
  scene.Find<EntryLeaveVfx>()->SetAlpha(1);
  FillHeader(*scene.Header, PuzzleType::SecretWord);
  scene.InputController->KeyboardController->Setup({"en", "us", Mirel::Play::KeyboardType::SecretWord});
  scene.Parts.Attempts->ShowTheme(puzzle.Tema);
  scene.Parts.Attempts->ShowAttempts(puzzle.AttemptNumber(), allowed);
  scene.Parts.RevealLetterButton->ShowCost(100);
  scene.Parts.Board->Init(puzzle);
  return *scene.Parts.Line;
}

// The letters on the line are the first two of "monkey", which agrees with the two revealed
// letters in Begun.
void AddSecretWord(Builder& page) { AddPuzzle(page, Begun("Animals", Animals), 10).RevealLetter("mo"); }

void AddLongest(Builder& page) {
  auto guesses = Animals;
  // Adds five guesses to a copy of the six animals, making 11 of the 15 allowed. They are not in
  // alphabetical order, and two are long country names that test the width of a row.
  guesses.insert(guesses.end(), {{"democratic republic of the congo", -140, Far},
                                 {"saint vincent and the grenadines", 12, Near},
                                 {"hippopotamus", -60, OnTheWay},
                                 {"zebra", 190, Far},
                                 {"ant", -200, Far}});
  AddPuzzle(page, Begun("Things in a kitchen or a dining room", guesses), 15)
      .SetLetters("the united kingdom of great britain and northern ireland");
}

void AddField(Builder& page) {
  auto box = page.Pinned("Field", {}, {400, 58}).Boxed("guess-line", "card");
  auto& field = SecretWordKeyboardInputController::In(box.Pinned("Window", {}, {360, 50}));
  field.SetText("sea lion");
  // Equal ends make a caret without a selection, here after the space and before "lion".
  field.SetSelection(4, 4);
}

void AddResult(Builder& page, bool won) {
  SecretWordResult result;
  result.BasePuzzle = std::make_shared<SecretWordPuzzle>(Begun("Animals", {}));
  // Begun leaves the play mode unset, so the result sets it here.
  result.BasePuzzle->PuzzlePlayMode = PuzzlePlayMode::DailyRegular;
  result.Vitoria = won;
  result.Play.Attempts = {Animals[1], Animals[3]};
  // Only a win ends with the secret word itself, at distance 0; a loss keeps the two wrong
  // guesses, giraffe and mule.
  if (won) result.Play.Attempts.push_back({"monkey", 0, Correct});
  result.Stats().JogadasByTentativas = {{3, 2}, {5, 4}, {6, 9}, {7, 12}, {9, 7}};
  AddCompletion(page, SecretWordGame(), result);
}

const RegisterPreviews Registered{{"secretword", AddSecretWord},
                                  {"secretword-longest", AddLongest},
                                  {"secretword-field", AddField},
                                  {"secretword-won", [](Builder& page) { AddResult(page, true); }},
                                  {"secretword-lost", [](Builder& page) { AddResult(page, false); }}};

}

}
