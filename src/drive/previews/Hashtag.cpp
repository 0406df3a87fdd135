/*
 * Previews the Hashtag game during play, a tile beside its dragged copy, and the won and lost
 * results. The scenes and results start from the same four words in `Sample`, while the tile
 * preview makes a single letter of its own.
 */
#include "drive/previews/Completion.h"
#include "drive/previews/Header.h"
#include "drive/previews/Previews.h"
#include "mirel/games/hashtag/HashtagGame.h"
#include "mirel/games/hashtag/HashtagPuzzleScene.h"
#include "mirel/games/hashtag/HashtagSample.h"
#include "mirel/games/hashtag/HashtagService.h"
#include "mirel/widgets/scene/EntryLeaveVfx.h"

namespace Drive {

namespace {

using namespace Mirel::Hashtag;

HashtagPuzzle Sample() { return SamplePuzzle({"plant", "juice", "cloud", "snack"}); }

void AddHashtag(Builder& page) {
  auto puzzle = Sample();
  auto& scene = page.Add(HashtagPuzzleSceneTemplate);
  scene.Find<EntryLeaveVfx>()->SetAlpha(1);
  FillHeader(*scene.Header, PuzzleType::Hashtag, PuzzlePlayMode::DailyRegular);
  scene.Parts.Moves->Show(7, puzzle.StartingMoves);
  scene.Parts.Board->DrawBoard(puzzle.Tiles, puzzle.CultureInfo());
  // The drag starts after `DrawBoard`, which gives the board its tiles.
  scene.Parts.Board->TileOf({3, 2}).StartDrag();
  scene.Parts.PowerUpButton->ShowCost(300);
}

void AddDraggedTile(Builder& page) {
  HashtagTile letter{.Value = "P", .State = TileState::WrongPlace};
  // The two squares are 91 wide and sit at -60 and 60, so their centres are 120 apart and 29 is
  // left between them. The copy takes its value from this tile, so the tile is made first.
  auto& tile = HashtagTileController::In(page.Pinned("Tile", {}, {91, 91}, {-60, 0}), letter);
  page.Pinned("Copy", {}, {91, 91}, {60, 0}).Add<HashtagDraggedTileController>().SetValue(tile);
}

void AddResult(Builder& page, bool won) {
  HashtagResult result;
  result.BasePuzzle = std::make_shared<HashtagPuzzle>(Sample());
  result.BasePuzzle->PuzzlePlayMode = PuzzlePlayMode::DailyRegular;
  result.Vitoria = won;
  result.Play.Respostas = ToModels(result.Puzzle().Words);
  // A win ends with the answers themselves, which must be set on the line above. A loss ends with
  // the scrambled words and no moves left.
  result.Play.EstadoFinal = won ? result.Play.Respostas : ToModels(result.Puzzle().ScrambledWords);
  result.Play.MovimentosRestantes = won ? 3 : 0;
  result.Stats().JogadasByTentativas = {{1, 3}, {2, 5}, {3, 8}, {5, 2}};
  AddCompletion(page, HashtagGame(), result);
}

const RegisterPreviews Registered{{"hashtag", AddHashtag},
                                  {"hashtag-tile", AddDraggedTile},
                                  {"hashtag-won", [](Builder& page) { AddResult(page, true); }},
                                  {"hashtag-lost", [](Builder& page) { AddResult(page, false); }}};

}

}
