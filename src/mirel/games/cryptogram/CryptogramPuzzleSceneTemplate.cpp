/*
 * Builds the puzzle page: mistakes and board in the body, and a tray with the help buttons and the
 * keyboard. References to these controls are kept in Parts for SetUp. The arrow keys are only
 * created here; PlaceArrowKeys sizes them later, when there are letter keys to measure.
 */
#include "mirel/games/cryptogram/CryptogramPuzzleScene.h"
#include "mirel/play/controls/Tray.h"
#include "mirel/play/keyboard/InputController.h"
#include "pelto/text/TextKeys.h"
#include "platform/input/KeyboardShortcuts.h"

namespace Mirel::Cryptogram {

// The arrow key must be in front of the keyboard, whose outer keys also take presses beside them.
static ButtonController& AddArrowKey(Builder& keys, std::string name, std::string_view icon) {
  auto corner = keys.Filling("Corner").Boxed("clear");
  corner.Add<Column>(Column::Options{.Padding = Margins::Of(3, 5.5f), .ExpandWidth = true});
  auto face = corner.Pressable("Key", {.Grow = 1, .Stretch = false});
  face.Icon(icon, 31, "ticket-number");
  return Clickable(std::move(name), face.Control());
}

const Template<CryptogramPuzzleScene> CryptogramPuzzleSceneTemplate = [](Builder& ui) -> CryptogramPuzzleScene& {
  auto [scene, body] = Play::AddPuzzlePage<CryptogramPuzzleScene>(ui, "Cryptogram");
  auto& parts = scene.Parts;

  parts.Mistakes = Play::MistakesView::Add(body);
  parts.Scroll = CryptogramScrollController::Add(body);
  // Shares the scroll's element, so that the scene can switch the keyboard off while the board is
  // dragged.
  parts.Drag = parts.Scroll->Owner().Add<Play::DragController>();

  auto tray = Play::AddKeyboardTray(body, PuzzleType::Cryptogram);
  auto tools = tray.Row({.Spacing = 8, .Padding = {.Left = 3, .Right = 3, .Bottom = 2}});
  parts.AutoFillButton = Play::HelpSwitch::Add(tools, "AutoFill", TextKey::powerup_auto_fill_label);
  // MoveFirst puts the icon ahead of what HelpSwitch::Add has already placed in the button.
  Builder(parts.AutoFillButton->InnerButton().Face()).Icon("auto-fill", 30, "ticket-number").Owner().MoveFirst();
  parts.RevealLetterButton = Play::PowerUpButtonController::Add(tools, "RevealLetter", "reveal-letter",
                                                                TextKey::permuto_powerup_reveal_letter);

  auto keys = tray.Column();
  scene.InputController = Play::InputController::Add(keys);
  parts.PreviousAvailableTileButton = AddArrowKey(keys, "Previous", "back");
  parts.NextAvailableTileButton = AddArrowKey(keys, "Next", "next");
  scene.Shortcuts = tray.Add<KeyboardShortcuts>();
  return scene;
};

void CryptogramPuzzleScene::PlaceArrowKeys() {
  constexpr float RowHeight = 1.0f / Play::Keyboard::RowCount;
  // The gap to the right of the last key gives the width of both arrows: if that key ends at 0.85,
  // Previous spans 0 to 0.15 and Next 0.85 to 1.
  float width = 1 - InputController->Owner().FindAllBelow<Play::KeycapController>().back()->Keycap.Face.Right;
  Parts.PreviousAvailableTileButton->Owner().Parent()->Place.SetAnchors({{0, 0}, {width, RowHeight}});
  Parts.NextAvailableTileButton->Owner().Parent()->Place.SetAnchors({{1 - width, 0}, {1, RowHeight}});
}

}
