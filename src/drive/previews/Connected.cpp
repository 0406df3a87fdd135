/*
 * Previews the Connected game in the middle of play and after a win or a loss, with one sample of
 * four groups of four words. The play preview drives a real puzzle through moves, power-ups and
 * selections, then hands it to the scene. The result previews replay a list of moves and let the
 * puzzle decide the outcome before `AddCompletion` adds the rest.
 */
#include "drive/previews/Completion.h"
#include "drive/previews/Header.h"
#include "drive/previews/Previews.h"
#include "mirel/games/connected/ConnectedGame.h"
#include "mirel/games/connected/ConnectedPuzzleScene.h"
#include "mirel/games/connected/ConnectedService.h"
#include "mirel/games/connected/SmallConnected.h"
#include "mirel/widgets/controls/Texts.h"
#include "mirel/widgets/scene/EntryLeaveVfx.h"
#include "pelto/text/TextKeys.h"

namespace Drive {

namespace {

using namespace Mirel::Connected;

ConnectedPuzzle Sample() {
  return SmallConnected({{
      {"Kinds of bread", "BAGEL", "RYE", "PITA", "BRIOCHE"},
      {"Parts of a boat", "KEEL", "MAST", "DECK", "RUDDER"},
      {"Card games", "RUMMY", "BRIDGE", "HEARTS", "CONCENTRATION"},
      {"Words before “light”", "CANDLE", "FLASH", "SPOT", "MOON"},
  }});
}

void AddPuzzle(Builder& page) {
  auto puzzle = Sample();
  puzzle.InitResult({1});
  // A default-constructed generator starts from a fixed seed, so the power-ups draw the same
  // random numbers on each run.
  std::mt19937 random;
  puzzle.PowerUpShowWordConnections(random);
  puzzle.PowerUpShowGroup(random);
  puzzle.PowerUpShowGroup(random);
  // The puzzle gets its selection before `CreateBoard` and `UpdateGroupNames` read it below.
  for (int index : {8, 9, 10, 6}) puzzle.SelectWord(index);

  auto& scene = page.Add(ConnectedPuzzleSceneTemplate);
  scene.Find<EntryLeaveVfx>()->SetAlpha(1);
  FillHeader(*scene.Header, PuzzleType::Connected, PuzzlePlayMode::DailyRegular);
  scene.Parts.Mistakes->Show(TextKey::connected_mistakes, 1, 4);
  scene.Parts.Board->CreateBoard(puzzle);
  scene.Parts.GroupsNames->UpdateGroupNames(puzzle.AllGroups());
  scene.Parts.ShowGroupsButton->ShowCost(100);
  scene.Parts.ShowConnectionsButton->ShowCost(200);
}

void AddResult(Builder& page, const std::vector<int>& moves) {
  ConnectedResult result;
  result.BasePuzzle = std::make_shared<ConnectedPuzzle>(Sample());
  // `InitResult` must run before `Vitoria()` is asked, since the outcome comes from these moves.
  // The won list holds 1 to 4 once each and two zeros. The lost list has four zeros and lacks 1
  // and 3.
  result.Puzzle().InitResult(moves);
  result.Play.Moves = moves;
  result.Vitoria = result.Puzzle().Vitoria();
  result.Stats().WinsByMoves = {{4, 10}, {5, 4}, {6, 7}, {9, 1}};
  AddCompletion(page, ConnectedGame(), result);
}

const RegisterPreviews Registered{
    {"connected", AddPuzzle},
    {"connected-won", [](Builder& page) { AddResult(page, {0, 3, 1, 0, 4, 2}); }},
    {"connected-lost", [](Builder& page) { AddResult(page, {0, 2, 0, 4, 0, 0}); }},
};

}

}
