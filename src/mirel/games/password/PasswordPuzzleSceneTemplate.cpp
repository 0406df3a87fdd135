/*
 * Lays out the page: the board, then a column with the input controller and a row for the hint and
 * Enter. It stores the references in the scene, where SetUp connects them.
 */
#include "mirel/games/password/PasswordPuzzleScene.h"
#include "mirel/play/controls/Tray.h"
#include "mirel/play/keyboard/InputController.h"
#include "pelto/text/TextKeys.h"

namespace Mirel::Password {

const Template<PasswordPuzzleScene> PasswordPuzzleSceneTemplate = [](Builder& ui) -> PasswordPuzzleScene& {
  auto [scene, body] = Play::AddPuzzlePage<PasswordPuzzleScene>(ui, "Password");
  auto& parts = scene.Parts;

  parts.Board = PasswordBoardController::In(Play::AddBoardRoom(body, 8));

  auto controls = body.Column({.Spacing = 8, .Padding = {.Left = 12, .Right = 12, .Bottom = 20}}).Named("Controls");
  // Must come before the tools, because the Enter button is made by this controller.
  scene.InputController = Play::InputController::Add(controls);
  auto tools = controls.Row({.Spacing = 10});
  parts.RevealLetterButton = Play::PowerUpButtonController::Add(tools, "Hint", "bulb", TextKey::tangle_powerup);
  parts.EnterButton = scene.InputController->AddEnterButton(tools, {.Height = 62, .Grow = 1});
  return scene;
};

}
