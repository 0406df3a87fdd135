/*
 * Lays out the crossword page with power-ups, board and keyboard tray, puts the clue inside the
 * tray, and stores the references that the scene's SetUp relies on.
 */
#include "mirel/games/crossword/CrosswordPuzzleScene.h"
#include "mirel/play/controls/Tray.h"
#include "mirel/play/keyboard/InputController.h"
#include "pelto/design/DsImageSolid.h"
#include "platform/input/KeyboardShortcuts.h"

namespace Mirel::Crossword {

const Template<CrosswordPuzzleScene> CrosswordPuzzleSceneTemplate = [](Builder& ui) -> CrosswordPuzzleScene& {
  auto [scene, body] = Play::AddPuzzlePage<CrosswordPuzzleScene>(ui, "Crossword");
  auto& parts = scene.Parts;

  parts.PowerUps = PowerUpController::Add(body);
  parts.Board = BoardController::In(Play::AddBoardRoom(body));

  auto tray = Play::AddKeyboardTray(body, PuzzleType::RegularCrossword);
  parts.Tray = *tray.Here.Find<DsImageSolid>();
  parts.Hint = HintController::Add(tray);
  scene.Shortcuts = tray.Add<KeyboardShortcuts>();
  scene.InputController = Play::InputController::Add(tray);
  // The clue must have been added to the tray before this line, since its button is handed to the
  // keyboard here.
  scene.InputController->SpaceButton = parts.Hint->HintTextButton;
  return scene;
};

}
