#include "mirel/games/password/PasswordPuzzleScene.h"
#include "mirel/play/controls/Tray.h"
#include "mirel/play/keyboard/InputController.h"

namespace Mirel::Password {

static ButtonController& AddEnterButton(Builder& row) {
  auto face = row.Pressable("Primary", {.Height = 62, .Grow = 1, .Spacing = 8, .Stretch = false}, Axis::Horizontal);
  face.Text("button", TextKey::password_enter_button);
  face.Icon("enter", 26);
  return Clickable("Enter", face.Control());
}

const Template<PasswordPuzzleScene> PasswordPuzzleSceneTemplate = [](Builder& ui) -> PasswordPuzzleScene& {
  auto page = ui.Filling("Password");
  auto& scene = page.Add<PasswordPuzzleScene>();
  auto& parts = scene.Parts;
  auto body = scene.BuildPage(page);

  parts.Board = PasswordBoardController::In(Play::AddBoardRoom(body, 8));

  auto controls = body.Column({.Spacing = 8, .Padding = {.Left = 12, .Right = 12, .Bottom = 20}}).Named("Controls");
  scene.InputController = Play::InputController::Add(controls);
  auto tools = controls.Row({.Spacing = 10});
  parts.RevealLetterButton = Play::PowerUpButtonController::Add(tools, "Hint", "bulb", TextKey::tangle_powerup);
  parts.EnterButton = AddEnterButton(tools);
  scene.InputController->EnterButton = parts.EnterButton;
  return scene;
};

}
