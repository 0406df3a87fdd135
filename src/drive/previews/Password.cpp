/*
 * Shows a word-guessing game in play and after its end. A puzzle is made from an answer and
 * earlier guesses; the scene previews then type a further attempt into it, while the result
 * previews wrap it in a result for the completion screen.
 */
#include "drive/previews/Completion.h"
#include "drive/previews/Header.h"
#include "drive/previews/Previews.h"
#include "mirel/games/password/PasswordGame.h"
#include "mirel/games/password/PasswordKeyboard.h"
#include "mirel/games/password/PasswordPuzzleScene.h"
#include "mirel/games/password/PasswordService.h"
#include "mirel/play/keyboard/InputController.h"
#include "mirel/widgets/scene/EntryLeaveVfx.h"

namespace Drive {

namespace {

using namespace Mirel::Password;

PasswordPuzzle Begun(const std::string& answer, const std::vector<std::string>& guesses) {
  PasswordPuzzle puzzle;
  puzzle.PuzzlePlayMode = PuzzlePlayMode::DailyRegular;
  puzzle.NormalizedWord = puzzle.DisplayWord = answer;
  puzzle.SetAttemptsForPuzzleComplete(guesses);
  return puzzle;
}

void AddPassword(Builder& page, PasswordPuzzle puzzle, const Letters& typed) {
  // Typing comes before any drawing, because the board, the enter button and the keyboard all read
  // the puzzle. "mor" leaves two of five places open, so enter is disabled; "maximum" fills all
  // seven of "mammoth".
  for (char32_t letter : typed) puzzle.InputLetter(letter);
  auto& scene = page.Add(PasswordPuzzleSceneTemplate);
  scene.Find<EntryLeaveVfx>()->SetAlpha(1);
  FillHeader(*scene.Header, PuzzleType::Password, puzzle.PuzzlePlayMode);
  scene.Parts.Board->RefreshDisplayedBoard(puzzle);
  scene.Parts.RevealLetterButton->ShowCost(200);
  scene.Parts.EnterButton->SetInteractable(puzzle.CurrentAttemptIsFullyFilled());

  auto& keyboard = *scene.InputController->KeyboardController;
  keyboard.Setup({"en", "us", Mirel::Play::KeyboardType::Password});
  // The keys are coloured from the guesses only once Setup has chosen the layout.
  UpdateKeyBoardLetters(keyboard, puzzle);
}

void AddResult(Builder& page, const std::vector<std::string>& guesses) {
  PasswordResult result;
  result.BasePuzzle = std::make_shared<PasswordPuzzle>(Begun("coral", guesses));
  // The outcome is worked out from the guesses, not passed in: a list that ends in "coral" wins,
  // and six other words do not.
  result.Vitoria = result.Puzzle().Vitoria();
  result.Stats().JogadasByTentativas = {{2, 1}, {3, 7}, {4, 12}, {5, 6}, {6, 2}, {8, 1}};
  AddCompletion(page, PasswordGame(), result);
}

const RegisterPreviews Registered{
    {"password", [](Builder& page) { AddPassword(page, Begun("coral", {"plant", "laser", "royal"}), "mor"); }},
    {"password-long", [](Builder& page) { AddPassword(page, Begun("mammoth", {"thermal"}), "maximum"); }},
    {"password-won", [](Builder& page) { AddResult(page, {"plant", "royal", "coral"}); }},
    {"password-lost", [](Builder& page) { AddResult(page, {"plant", "laser", "royal", "loyal", "molar", "moral"}); }}};

}

}
