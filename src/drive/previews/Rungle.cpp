/*
 * Shows a game that changes one word into the next, letter by letter, in its mistakes mode, its
 * timed mode and on the completion screen. All previews start from one puzzle with four of eight
 * words done; the play mode decides whether mistakes are set up. The scene is drawn first, and
 * each mode then adds its own costs and tile marks.
 */
#include "drive/previews/Completion.h"
#include "drive/previews/Header.h"
#include "drive/previews/Previews.h"
#include "mirel/games/rungle/RungleGame.h"
#include "mirel/games/rungle/RunglePuzzleScene.h"
#include "mirel/games/rungle/RungleService.h"
#include "mirel/play/keyboard/InputController.h"
#include "mirel/widgets/scene/EntryLeaveVfx.h"

namespace Drive {

namespace {

using namespace Mirel::Rungle;

RunglePuzzle Begun(PuzzlePlayMode mode) {
  RunglePuzzle puzzle;
  puzzle.PuzzlePlayMode = mode;
  puzzle.Tamanho = 5;
  puzzle.StarterWord = "chore";
  // Each row holds a number, clue, answer, changed position from 0, and new letter. A row must
  // differ from the word before it in that place alone: "chore" with s at 0 gives "shore", and a
  // at 2 then gives "share".
  puzzle.Fases = {{1, "Where the sea meets the land", "shore", 0, "s"},
                  {2, "Let others have some", "share", 2, "a"},
                  {3, "A fifth wheel", "spare", 1, "p"},
                  {4, "It may start a fire", "spark", 4, "k"},
                  {5, "A hunter of the sea, known by the fin on its back", "shark", 1, "h"},
                  {6, "Like a good knife", "sharp", 4, "p"},
                  {7, "A piece of a broken pot", "shard", 4, "d"},
                  {8, "A leafy relative of the beet", "chard", 0, "c"}};
  puzzle.PuzzleStarted = true;
  puzzle.WordsCompleted = 4;
  // The daily hard puzzle is the timed one, so it leaves before the mistakes are set up.
  if (puzzle.IsDailyHard()) return puzzle;
  puzzle.InitMistakeMode(/*baseMaximumMistakes=*/3, /*moreMovesValue=*/2);
  puzzle.CurrentMistakes = 1;
  return puzzle;
}

RunglePuzzleScene& AddScene(Builder& page, PuzzlePlayMode mode) {
  auto& scene = page.Add(RunglePuzzleSceneTemplate);
  scene.Find<EntryLeaveVfx>()->SetAlpha(1);
  FillHeader(*scene.Header, PuzzleType::Rungle, mode);
  scene.InputController->KeyboardController->Setup({"en", "", Mirel::Play::KeyboardType::Rungle});
  scene.Draw(Begun(mode));
  return scene;
}

void AddMistakesMode(Builder& page) {
  auto& scene = AddScene(page, PuzzlePlayMode::DailyRegular);
  scene.MistakesMode.HintButton->ShowCost(100);
  scene.MistakesMode.RevealButton->ShowCost(200);
  // With four words done, "spark" must become "shark", so tile 1 is the one to change. The timed
  // preview highlights the same tile and shows a wrong s in tile 4.
  scene.Board().SetSelectedTile(1);
}

void AddTimeMode(Builder& page) {
  auto& scene = AddScene(page, PuzzlePlayMode::DailyHard);
  scene.TimeMode.SkipButton->ShowCost(50);
  scene.TimeMode.Clock->ShowFill(0.58f);
  scene.Board().HighlightTile(1);
  scene.Board().ShowTile(4, "s", ColorState::Wrong);
}

void AddResult(Builder& page, bool won) {
  RungleResult result;
  result.BasePuzzle = std::make_shared<RunglePuzzle>(Begun(PuzzlePlayMode::DailyRegular));
  result.Vitoria = won;
  // A win completes all eight phases; a loss stays at four.
  if (won) result.Puzzle().WordsCompleted = result.Puzzle().PhaseCount();
  AddCompletion(page, RungleGame(), result);
}

const RegisterPreviews Registered{
    {"rungle", AddMistakesMode},
    {"rungle-timed", AddTimeMode},
    {"rungle-won", [](Builder& page) { AddResult(page, true); }},
    {"rungle-lost", [](Builder& page) { AddResult(page, false); }},
};

}

}
