/*
 * Builds the page for both modes at once: two status rows, the ladder with its board, and a tray
 * with the power-up buttons and the keyboard input. Each control is stored in the scene, whose
 * SetUp binds the handlers and whose Draw decides what is visible. A new control for one mode
 * therefore also needs a line in Draw.
 */
#include "mirel/games/rungle/RunglePuzzleScene.h"
#include "mirel/play/controls/Tray.h"
#include "mirel/play/keyboard/InputController.h"
#include "pelto/text/TextKeys.h"

namespace Mirel::Rungle {

namespace {

void AddTimeStatus(Builder& body, RunglePuzzleScene& scene) {
  auto row = body.Row({.Height = 44, .Spacing = 10, .Padding = Margins::Of(26, 0), .Stretch = false});
  // Status is the whole row, so hiding it also hides the icon, the clock and the text.
  scene.TimeMode.Status = row.Here;
  scene.TimeMode.Clock = RungleTimerController::Add(row);
  scene.TimeMode.Phase = row.Text("heading", "");
  scene.TimeMode.Phase->Owner().Name = "TimedPhase";
}

void AddMistakesStatus(Builder& body, RunglePuzzleScene& scene) {
  auto row = body.Row({.Height = 44, .Spacing = 5, .Padding = {.Right = 26}, .Stretch = false});
  // The growing column takes the free width, which leaves the icon and the question number at the
  // right.
  auto left = row.Column({.Grow = 1});
  scene.MistakesMode.Status = row.Here;
  scene.MistakesMode.Mistakes = Play::MistakesView::Add(left);
  row.Icon("rungle-plain", 26, "rungle");
  scene.MistakesMode.Phase = row.Text("card", "");
  scene.MistakesMode.Phase->Owner().Name = "Question";
}

}

const Template<RunglePuzzleScene> RunglePuzzleSceneTemplate = [](Builder& ui) -> RunglePuzzleScene& {
  using Play::PowerUpButtonController;
  auto [scene, body] = Play::AddPuzzlePage<RunglePuzzleScene>(ui, "Rungle");

  AddTimeStatus(body, scene);
  AddMistakesStatus(body, scene);
  auto room = Play::AddBoardRoom(body, 12);
  room.Here.Place.SetOffsetMax({-12, -4});
  scene.Parts.Ladder = RungleLadder::In(room);

  auto tray = Play::AddKeyboardTray(body, PuzzleType::Rungle);
  auto tools = tray.Row({.Spacing = 8, .Padding = {.Bottom = 6}});
  scene.TimeMode.SkipButton = PowerUpButtonController::Add(tools, "SkipWord", "skip", TextKey::rungle_skip_button);
  scene.MistakesMode.HintButton =
      PowerUpButtonController::Add(tools, "Hint", "bulb", TextKey::rungle_mistake_mode_hint_button);
  // Looks the same as the SkipWord button, but SetUpMistakesMode gives it another price and
  // handler.
  scene.MistakesMode.RevealButton = PowerUpButtonController::Add(tools, "Reveal", "skip", TextKey::rungle_skip_button);
  scene.InputController = Play::InputController::Add(tray);
  return scene;
};

}
