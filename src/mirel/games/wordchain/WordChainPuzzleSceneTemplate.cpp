/*
 * Lays out the puzzle page: the mistake counter and the board in the body, then a tray with the
 * power-ups, the send button and the keyboard. It stores each control in `Parts` or in the scene,
 * but connects no game logic to them; `SetUp` does that later.
 */
#include "mirel/games/wordchain/WordChainPuzzleScene.h"
#include "mirel/play/controls/Tray.h"
#include "mirel/play/keyboard/InputController.h"
#include "pelto/text/TextKeys.h"
#include "platform/input/KeyboardShortcuts.h"

namespace Mirel::WordChain {

const Template<WordChainPuzzleScene> WordChainPuzzleSceneTemplate = [](Builder& ui) -> WordChainPuzzleScene& {
  using Play::PowerUpButtonController;
  auto [scene, body] = Play::AddPuzzlePage<WordChainPuzzleScene>(ui, "WordChain");
  auto& parts = scene.Parts;

  parts.Mistakes = Play::MistakesView::Add(body);
  parts.Board = WordChainBoardController::In(Play::AddBoardRoom(body, /*margin=*/20));

  auto tray = Play::AddKeyboardTray(body, PuzzleType::WordChain);
  // The scene's `SetUp` subscribes to these shortcuts for the up and down keys.
  scene.Shortcuts = tray.Add<KeyboardShortcuts>();
  auto tools = tray.Row({.Spacing = 6});
  parts.RevealLetterButton = PowerUpButtonController::Add(tools, "RevealLetter", "reveal-letter",
                                                          TextKey::wordchain_powerup_reveal_letter, Axis::Vertical);
  parts.RevealLettersButton = PowerUpButtonController::Add(tools, "RevealLetters", "reveal-letters",
                                                           TextKey::wordchain_powerup_reveal_letters, Axis::Vertical);
  parts.SendAnswerButton = Clickable(
      "Submit", tools.Button("Primary", {.Text = TextKey::connected_button_submit, .Width = 150, .Height = 62}));
  scene.InputController = Play::InputController::Add(tray);
  // The button has to exist before this line, which gives the on-screen keyboard and the scene the
  // same send button.
  scene.InputController->EnterButton = parts.SendAnswerButton;
  return scene;
};

}
