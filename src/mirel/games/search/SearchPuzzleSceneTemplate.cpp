/*
 * Lays out the Search page, with the board above and a tray for the words and the hint button. It
 * only builds the controls and stores them in `Parts`; the scene connects them.
 */
#include "mirel/games/search/SearchPuzzleScene.h"
#include "mirel/play/controls/Tray.h"
#include "pelto/text/TextKeys.h"

namespace Mirel::Search {

const Template<SearchPuzzleScene> SearchPuzzleSceneTemplate = [](Builder& ui) -> SearchPuzzleScene& {
  auto [scene, body] = Play::AddPuzzlePage<SearchPuzzleScene>(ui, "Search");
  auto& parts = scene.Parts;

  auto board = Play::AddBoardRoom(body);
  parts.Board = SearchBoardController::In(board);
  // Drag and cursor are added to the same node as the board controller, so they share its area.
  parts.Drag = board.Add<Play::DragController>();
  parts.Cursor = board.Add<Play::KeyCursor>();
  parts.Cursor->EnterChooses = true;

  auto tray = Play::AddTray(body, PuzzleType::Search);
  parts.Words = SearchCorrectWordAreaController::Add(tray, /*minRows=*/3);
  auto tools = tray.Row({.Padding = Margins::Of(140, 0)});
  parts.HintButton = Play::PowerUpButtonController::Add(tools, "Hint", "bulb", TextKey::search_power_up_button);
  return scene;
};

}
