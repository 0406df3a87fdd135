/*
 * Builds previews of a word ladder in play, its dialogs and its endings. Begun turns a start word,
 * a shortest way and the steps tried so far into a puzzle, which AddTangle draws and AddResult
 * wraps for the completion screen.
 */
#include "drive/previews/Completion.h"
#include "drive/previews/Header.h"
#include "drive/previews/Previews.h"
#include "mirel/games/tangle/TangleDialogs.h"
#include "mirel/games/tangle/TangleGame.h"
#include "mirel/games/tangle/TanglePuzzleScene.h"
#include "mirel/games/tangle/TangleService.h"
#include "mirel/play/keyboard/InputController.h"
#include "mirel/widgets/controls/Texts.h"
#include "mirel/widgets/scene/EntryLeaveVfx.h"
#include "pelto/text/TextKeys.h"

namespace Drive {

namespace {

using namespace Mirel::Tangle;
using Steps = std::vector<std::string>;

// `shortestWay` leaves out the start word and ends with the target, so it must not be empty.
// `steps` leaves out the start word too, but may be empty.
TanglePuzzle Begun(const std::string& start, const Steps& shortestWay, const Steps& steps) {
  TanglePuzzle puzzle;
  puzzle.PuzzlePlayMode = PuzzlePlayMode::DailyRegular;
  puzzle.StartingWord = start;
  puzzle.FinishingWord = shortestWay.back();
  puzzle.OptimalPath = puzzle.StepsOver(shortestWay);
  puzzle.WordsAttempted = puzzle.StepsOver(steps);
  return puzzle;
}

TanglePuzzle FishToBoat(const Steps& steps) {
  return Begun("fish", {"fist", "fast", "cast", "cost", "coat", "boat"}, steps);
}

// The ten steps tried are more than the seven of the shortest way and stop at "whine", one letter
// from "white". This shows a long board that isn't finished.
TanglePuzzle LongLadder() {
  return Begun("black", {"blank", "blink", "clink", "chink", "chine", "whine", "white"},
               {"slack", "stack", "stick", "slick", "click", "chick", "thick", "think", "thine", "whine"});
}

void AddTangle(Builder& page, const TanglePuzzle& puzzle) {
  auto& scene = page.Add(TanglePuzzleSceneTemplate);
  scene.Find<EntryLeaveVfx>()->SetAlpha(1);
  FillHeader(*scene.Header, PuzzleType::Tangle, puzzle.PuzzlePlayMode);
  scene.InputController->KeyboardController->Setup({"en", "us", Mirel::Play::KeyboardType::Tangle});
  // The number comes from the puzzle's own path, so the label follows when a sample ladder
  // changes.
  scene.Parts.LabelPuzzleHeader->SetText(Filled(TextKey::tangle_steps_best_track, int(puzzle.OptimalPath.size())));
  scene.Parts.PowerUpButton->ShowCost(100);
  scene.Parts.Board->Init(puzzle);
  scene.Parts.Board->SelectTile(0);
}

void AddResult(Builder& page, const Steps& steps) {
  TangleResult result;
  result.BasePuzzle = std::make_shared<TanglePuzzle>(FishToBoat(steps));
  // The puzzle itself decides whether it is won, so the steps passed in must fit the preview's
  // name: a way ending in "boat" wins, and "dish", "dash" doesn't.
  result.Vitoria = result.Puzzle().Vitoria();
  AddCompletion(page, TangleGame(), result);
}

void AddBestTrack(Builder& page) {
  auto puzzle = FishToBoat({});
  // The shortest way from "fish" to "boat" has six words, so 5 is the index of the last one.
  puzzle.BestTrackRevealedIndex = 5;
  AddDialog(page, BestTrackDialog(puzzle, 100, {}));
}

const RegisterPreviews Registered{
    {"tangle",
     [](Builder& page) {
       // Four steps are tried, as many as the shortest way has, but "barn" is still two letters
       // from "warm".
       AddTangle(page, Begun("cold", {"cord", "card", "ward", "warm"}, {"bold", "bald", "bard", "barn"}));
     }},
    {"tangle-long", [](Builder& page) { AddTangle(page, LongLadder()); }},
    {"tangle-hint", AddBestTrack},
    {"tangle-restart", [](Builder& page) { AddDialog(page, RestartDialog({})); }},
    {"tangle-won", [](Builder& page) { AddResult(page, {"fist", "list", "lost", "loot", "boot", "boat"}); }},
    {"tangle-lost", [](Builder& page) { AddResult(page, {"dish", "dash"}); }}};

}

}
