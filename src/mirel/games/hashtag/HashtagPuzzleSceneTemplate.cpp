/*
 * Lays out the Hashtag scene and hands its parts to the scene object. From top to bottom the page
 * has the moves, the board, a legend of the three tile colours and the power-up button. The legend
 * uses real tile controllers, so its samples look like the tiles on the board.
 */
#include "mirel/games/hashtag/HashtagPuzzleScene.h"
#include "pelto/text/TextKeys.h"

namespace Mirel::Hashtag {

static void AddLegendLine(Builder& legend, TileState state, TextKey text) {
  constexpr float SampleSide = 33, Side = HashtagTileController::Side;
  auto line = legend.Row({.Spacing = 11, .Stretch = false});
  auto sample = line.Child("Sample", {SampleSide, SampleSide}).Pinned("Cell", Anchors(), {Side, Side});
  // The sample is built at full size and then scaled to fit 33 units, so its letter and edges
  // shrink with it. A Side of 66 would give a scale of 0.5.
  sample.Here.Place.SetScale(SampleSide / Side);
  HashtagTileController::In(sample, {.Value = "A", .State = state});
  line.Text("hashtag-legend", text, {.Height = SampleSide, .Grow = 1});
}

static void AddLegend(Builder& column) {
  auto legend = column.Panel("card", {.Spacing = 10, .Padding = Margins::Of(18, 14)}).Named("Legend");
  AddLegendLine(legend, TileState::Correct, TextKey::hashtag_tutorial_step_2);
  AddLegendLine(legend, TileState::WrongPlace, TextKey::hashtag_tutorial_step_3);
  AddLegendLine(legend, TileState::DoesNotExist, TextKey::hashtag_tutorial_step_4);
}

const Template<HashtagPuzzleScene> HashtagPuzzleSceneTemplate = [](Builder& ui) -> HashtagPuzzleScene& {
  auto [scene, page] = Play::AddPuzzlePage<HashtagPuzzleScene>(ui, "Hashtag");
  auto& parts = scene.Parts;
  auto body = page.Column({.Grow = 1, .Spacing = 18, .Padding = {.Left = 22, .Right = 22, .Top = 10, .Bottom = 28}});

  parts.Moves = MovesView::Add(body);
  // The room takes the height that the other rows leave. The board, the drag controller and the
  // key cursor all sit on the one node inside it.
  auto board = body.Child("Room", {.Grow = 1}).Boxed("hashtag-panel").Filling("Board", 18);
  parts.Board = HashtagBoardController::In(board);
  parts.Drag = board.Add<Play::DragController>();
  parts.Cursor = board.Add<Play::KeyCursor>();
  parts.Cursor->EnterChooses = true;
  parts.Cursor->FrameSolid = "hashtag-cursor";
  parts.Cursor->Overhang = 8;
  AddLegend(body);

  auto tools = body.Row();
  parts.PowerUpButton = Play::PowerUpButtonController::Add(tools, "Hint", "bulb", TextKey::tangle_powerup);
  return scene;
};

}
