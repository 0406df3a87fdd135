/*
 * Builds the puzzle page from top to bottom: question, mistake counter with the wrong-words
 * button, board, and controls with power-ups, guess line and keyboard. Each helper adds its
 * controls to the given column and stores references to them in the scene's Parts, through which
 * the scene later reaches them. The order of the calls is the order on the page.
 */
#include "mirel/games/consensus/ConsensusPuzzleScene.h"
#include "mirel/play/keyboard/InputController.h"
#include "mirel/play/states/InputGuessState.h"
#include "pelto/text/TextKeys.h"

namespace Mirel::Consensus {

namespace {

void AddMistakes(Builder& body, ConsensusPuzzleScene& scene) {
  auto row = body.Row({.Height = 58, .Padding = {.Right = 22, .Top = 6}, .Stretch = false});
  auto left = row.Column({.Grow = 1});
  scene.Parts.Mistakes = Play::MistakesView::Add(left);
  scene.Parts.Mistakes->MostPips = 5;

  auto face =
      row.Pressable("Secondary", {.Width = 204, .Height = 42, .Spacing = 8, .Stretch = false}, Axis::Horizontal);
  face.Icon("list", 22);
  face.Text("pill", TextKey::consensus_wrong_words_modal_title);
  scene.Parts.WrongWordsButton = Clickable("WrongWords", face.Control());
}

void AddPowerUps(Builder& column, ConsensusPuzzleScene& scene) {
  auto row = column.Row({.Spacing = 9});
  auto first = row.Row({.Grow = 45});
  auto second = row.Row({.Grow = 55});
  scene.Parts.RevealLetterButton = Play::PowerUpButtonController::Add(first, "RevealLetter", "reveal-letter",
                                                                      TextKey::consensus_powerup_reveal_letter);
  scene.Parts.RevealThreeLettersButton = Play::PowerUpButtonController::Add(
      second, "RevealThreeLetters", "reveal-letters", TextKey::consensus_powerup_reveal_letters);
}

void AddControls(Builder& body, ConsensusPuzzleScene& scene) {
  auto controls = body.Column({.Spacing = 10, .Padding = {.Left = 12, .Right = 12, .Top = 2, .Bottom = 26}});
  auto upper = controls.Column({.Spacing = 16, .Padding = Margins::Of(10, 0)});
  AddPowerUps(upper, scene);
  scene.Parts.Line = Play::GuessLine::Add(upper, PuzzleType::Consensus);

  // The input controller has to exist before the last row, because the space and enter keys are
  // attached to it.
  scene.InputController = Play::InputController::Add(controls);
  auto lastRow = controls.Row({.Spacing = 9, .Padding = Margins::Of(3, 0)});
  Play::AddSpaceAndEnter(lastRow, *scene.InputController);

  // The veil fills only the controls column. The board lies outside it and pales its own answers,
  // so the hidden ones stay clear while the player chooses. It starts inactive, and SetChoosing
  // switches it on.
  scene.Parts.PowerUpOverlay = controls.Filling("PowerUpOverlay").Boxed("paper", "consensus-veil").Here;
  scene.Parts.PowerUpOverlay->SetActive(false);
}

}

const Template<ConsensusPuzzleScene> ConsensusPuzzleSceneTemplate = [](Builder& ui) -> ConsensusPuzzleScene& {
  auto [scene, body] = Play::AddPuzzlePage<ConsensusPuzzleScene>(ui, "Consensus");

  auto top = body.Column({.Padding = {.Left = 22, .Right = 22, .Top = 6}});
  scene.Parts.Question = AddQuestion(top);
  AddMistakes(body, scene);
  scene.Parts.Board = ConsensusBoardController::Add(body);
  AddControls(body, scene);
  // This layer fills the whole body and is added after the other parts, so that a wrong word can
  // fly from the guess line across the board to the mistake pips.
  scene.Parts.FlightLayer = body.Filling("Flights").Here;
  return scene;
};

}
