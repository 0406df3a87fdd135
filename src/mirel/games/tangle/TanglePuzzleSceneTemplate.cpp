/*
 * Builds the puzzle page from top to bottom: a heading for the shortest way, the board, a row with
 * the reset and hint buttons, and the keyboard. It stores the controls in the scene's Parts but
 * connects no actions and shows no puzzle data, which is left to the scene's SetUp.
 */
#include "mirel/games/tangle/TanglePuzzleScene.h"
#include "mirel/play/controls/Tray.h"
#include "mirel/play/keyboard/InputController.h"
#include "pelto/text/TextKeys.h"

namespace Mirel::Tangle {

const Template<TanglePuzzleScene> TanglePuzzleSceneTemplate = [](Builder& ui) -> TanglePuzzleScene& {
  auto [scene, body] = Play::AddPuzzlePage<TanglePuzzleScene>(ui, "Tangle");
  auto& parts = scene.Parts;

  auto heading = body.Row({.Height = 38, .Spacing = 9, .Stretch = false}).Named("ShortestWay");
  heading.Icon("tangle-plain", 31, "tangle");
  // Empty for now, as no puzzle is read here.
  parts.LabelPuzzleHeader = heading.Text("strong", "");
  parts.Board = TangleBoardController::In(Play::AddBoardRoom(body, 6));

  auto controls =
      body.Column({.Spacing = 12, .Padding = {.Left = 12, .Right = 12, .Top = 6, .Bottom = 16}}).Named("Controls");
  auto tools = controls.Row({.Spacing = 10, .Padding = Margins::Of(10, 0)});
  parts.ClearAllButton =
      Clickable("ClearAll", Play::AddTrayButton(tools, "restart", TextKey::tangle_button_reset).Control());
  parts.PowerUpButton = Play::PowerUpButtonController::Add(tools, "Hint", "bulb", TextKey::tangle_powerup);
  // SetUp subscribes to this controller's signals, so it has to be stored before the scene is
  // returned.
  scene.InputController = Play::InputController::Add(controls);
  return scene;
};

}
