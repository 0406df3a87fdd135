/*
 * Builds the sudoku page from top to bottom: mistake counter, board, then a tray with the tools
 * and the number keyboard. It stores the controls in the scene's Parts and returns the scene.
 */
#include "mirel/games/sudoku/SudokuPuzzleScene.h"
#include "mirel/play/controls/Tray.h"
#include "pelto/text/TextKeys.h"
#include "platform/input/KeyboardShortcuts.h"

namespace Mirel::Sudoku {

const Template<SudokuPuzzleScene> SudokuPuzzleSceneTemplate = [](Builder& ui) -> SudokuPuzzleScene& {
  auto [scene, body] = Play::AddPuzzlePage<SudokuPuzzleScene>(ui, "Sudoku");
  auto& parts = scene.Parts;

  parts.Mistakes = Play::MistakesView::Add(body);
  parts.Board = SudokuBoardController::In(Play::AddBoardRoom(body));

  auto tray = Play::AddTray(body, PuzzleType::Sudoku);
  auto tools = tray.Row({.Spacing = 12});
  parts.DeleteButton = Clickable("Erase", Play::AddTrayButton(tools, "erase", TextKey::sudoku_button_delete).Control());
  parts.NotesButton = Clickable("Notes", Play::AddTrayButton(tools, "notes", TextKey::sudoku_button_notes).Control());
  parts.HintButton = Play::PowerUpButtonController::Add(tools, "Hint", "bulb", TextKey::sudoku_button_clue);
  parts.Keyboard = SymbolKeyboard::Add(tray);
  // SetUp subscribes to these shortcuts for the arrow, erase and note keys, so the scene needs
  // them even though they are not among its Parts.
  scene.Shortcuts = tray.Add<KeyboardShortcuts>();
  return scene;
};

}
