/*
 * Pins one crossword tile with its arrow to a stage and checks that BoardComplete leaves the arrow
 * opaque at 0.9 seconds and fully transparent by 1.6.
 */
#include "mirel/games/crossword/TileController.h"
#include "pelto/design/DsImage.h"
#include "tests/mirel/widgets/WidgetStage.h"

namespace Mirel::Crossword {

using CrosswordTile = WidgetStage;

TEST_F(CrosswordTile, LosesItsArrowWhenTheGridIsSolved) {
  Tile tile;
  tile.ShowTopArrows = true;
  auto piece = Page.Pinned("Tile", {}, {56, 56});
  auto& view = TileController::In(piece, tile);
  auto& arrow = *piece.Here.FindBelow<DsImage>();
  view.BoardComplete();
  Wait(0.9f);
  EXPECT_EQ(arrow.Alpha(), 1);
  Wait(0.7f);
  EXPECT_EQ(arrow.Alpha(), 0);
}

}
