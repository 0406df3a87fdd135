/*
 * Builds the page of the Connected puzzle in order: mistakes, board, group names, then a tray with
 * the two power-ups followed by Clear and Submit. The controls are stored in the scene's Parts,
 * and no input is handled here, because SetUp subscribes to them later.
 */
#include "mirel/games/connected/ConnectedPuzzleScene.h"
#include "mirel/play/controls/Tray.h"
#include "pelto/text/TextKeys.h"
#include "platform/input/KeyboardShortcuts.h"

namespace Mirel::Connected {

const Template<ConnectedPuzzleScene> ConnectedPuzzleSceneTemplate = [](Builder& ui) -> ConnectedPuzzleScene& {
  using PowerUp = Play::PowerUpButtonController;
  auto [scene, body] = Play::AddPuzzlePage<ConnectedPuzzleScene>(ui, "Connected");
  auto& parts = scene.Parts;

  parts.Mistakes = Play::MistakesView::Add(body);
  auto room = body.Column({.Grow = 1, .Padding = Margins::Of(22, 6)});
  parts.Board = ConnectedBoardController::In(room.Child("Board", {.Grow = 1}));
  // Sits on the board's own node, so the board must be made first.
  parts.Cursor = parts.Board->Owner().Add<Play::KeyCursor>();
  parts.GroupsNames = ConnectedGroupsContainerController::Add(body);

  auto tray = Play::AddTray(body, PuzzleType::Connected);
  auto help = tray.Row({.Spacing = 12, .Padding = Margins::Of(8, 0)});
  parts.ShowGroupsButton =
      PowerUp::Add(help, "ShowTheme", "show-groups", TextKey::connected_power_up_reveal_group, Axis::Vertical);
  parts.ShowConnectionsButton =
      PowerUp::Add(help, "ShowConnection", "show-links", TextKey::connected_power_up_reveal_connection, Axis::Vertical);

  auto actions = tray.Row({.Spacing = 12, .Padding = Margins::Of(8, 0)});
  parts.DeselectButton =
      Clickable("Clear", actions.Button("Ghost", {.Text = TextKey::connected_button_deslect, .Width = 178}));
  parts.SendButton =
      Clickable("Submit", actions.Button("Primary", {.Text = TextKey::connected_button_submit, .Grow = 1}));
  // SetUp subscribes to Shortcuts too, so it must be set before the scene is used.
  scene.Shortcuts = tray.Add<KeyboardShortcuts>();
  return scene;
};

}
