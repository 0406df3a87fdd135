/*
 * Builds the page from two columns, the attempts, board and line above and the keys below, and
 * stores the created controls in the scene. SetUp later reads these references, so a part left out
 * here would be missing there.
 */
#include "mirel/games/secretword/SecretWordPuzzleScene.h"
#include "mirel/play/keyboard/InputController.h"
#include "mirel/play/states/InputGuessState.h"
#include "pelto/text/TextKeys.h"

namespace Mirel::SecretWord {

const Template<SecretWordPuzzleScene> SecretWordPuzzleSceneTemplate = [](Builder& ui) -> SecretWordPuzzleScene& {
  auto [scene, body] = Play::AddPuzzlePage<SecretWordPuzzleScene>(ui, "SecretWord");
  auto& parts = scene.Parts;

  // Only this column grows, so it takes the height that the keys leave.
  auto upper = body.Column({.Grow = 1, .Spacing = 13, .Padding = {.Left = 22, .Right = 22, .Top = 8, .Bottom = 10}});
  parts.Attempts = AttemptsView::Add(upper);
  parts.Board = SecretWordBoardController::Add(upper);
  parts.Line = Play::GuessLine::Add(upper, PuzzleType::SecretWord);

  auto keys = body.Column({.Spacing = 12, .Padding = {.Left = 12, .Right = 12, .Bottom = 26}});
  scene.InputController = Play::InputController::Add(keys);
  auto tools = keys.Row({.Height = 58, .Spacing = 9, .Padding = Margins::Of(3, 0)});
  auto reveal = tools.Row({.Width = 256});
  parts.RevealLetterButton = Play::PowerUpButtonController::Add(reveal, "RevealLetter", "reveal-letter",
                                                                TextKey::consensus_powerup_reveal_letter);
  // Needs the input controller created above, and shares the row with the reveal button.
  Play::AddSpaceAndEnter(tools, *scene.InputController);
  return scene;
};

}
