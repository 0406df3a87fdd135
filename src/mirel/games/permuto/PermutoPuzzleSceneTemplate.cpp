/*
 * Builds the page from top to bottom: the board, a gap, and a tray with the wheel in the middle
 * and a button in each corner. The widgets that the scene works with are stored in scene.Parts.
 * The order of the calls matters, since siblings added later lie in front.
 */
#include "mirel/games/permuto/PermutoPuzzleScene.h"
#include "mirel/play/controls/Tray.h"
#include "pelto/design/DsImageSolid.h"
#include "pelto/text/TextKeys.h"
#include "platform/input/KeyboardShortcuts.h"

namespace Mirel::Permuto {

namespace {

constexpr Vec2 CornerSize{106, 118};
constexpr float WheelSide = PermutoLetterPoolController::Side;

// Y runs upward, so (0, 1) is the upper left corner and (1, 0) the lower right.
Builder Corner(Builder& room, float x, float y) { return room.Pinned("Corner", Anchors::At(x, y), CornerSize); }

Play::PowerUpButtonController& AddPowerUp(Builder corner, std::string name, std::string_view icon, TextKey label) {
  auto face = AddCornerButton(corner);
  face.Icon(icon, 40);
  face.Text("tag", label, {.Width = 90, .Height = 38});
  return Play::PowerUpButtonController::AddPrice(face, std::move(name));
}

}

Builder AddCornerButton(Builder place) {
  return place.Pressable("Ghost", {.Width = CornerSize.X, .Height = CornerSize.Y, .Stretch = false});
}

// The wheel must already have its ring, thread and letters, so that index 1 falls between the ring
// and the thread.
ButtonController& AddShuffleButton(Builder& wheel) {
  auto face = wheel.Pressable("Round", {.Width = 66, .Height = 66, .Stretch = false});
  face.Icon("shuffle", 35);
  face.Control().Owner().SetSiblingIndex(1);  // in front of the ring, behind the thread and the letters
  return Clickable("Shuffle", face.Control());
}

const Template<PermutoPuzzleScene> PermutoPuzzleSceneTemplate = [](Builder& ui) -> PermutoPuzzleScene& {
  auto [scene, body] = Play::AddPuzzlePage<PermutoPuzzleScene>(ui, "Permuto");
  auto& parts = scene.Parts;

  parts.Board = PermutoBoardController::In(Play::AddBoardRoom(body, 18));
  // Leaves room for the row of spelled letters, which rises above the tray's upper edge.
  body.Child("BelowBoard", {.Height = PermutoSelectedLettersController::Height / 2 - 8});

  auto tray = Play::AddTray(body, PuzzleType::Permuto);
  parts.Tray = *tray.Here.Find<DsImageSolid>();
  scene.Shortcuts = tray.Add<KeyboardShortcuts>();
  auto room = tray.Child("Controls", {.Height = WheelSide + 22});
  // The room is 372 high, which would leave 11 above and below the wheel. Moved down by 16, it has
  // 27 above and passes the lower edge by 5.
  auto wheel = room.Pinned("Wheel", {}, {WheelSide, WheelSide}, {0, -16});
  parts.LetterPool = PermutoLetterPoolController::In(wheel);
  parts.ShuffleButton = AddShuffleButton(wheel);

  parts.BonusWords = PermutoBonusWordsController::On(AddCornerButton(Corner(room, 0, 1)));
  parts.RevealLetterButton =
      AddPowerUp(Corner(room, 0, 0), "RevealLetter", "reveal-letter", TextKey::permuto_powerup_reveal_letter);
  parts.RevealFiveLettersButton =
      AddPowerUp(Corner(room, 1, 1), "RevealFiveLetters", "reveal-letters", TextKey::permuto_powerup_five_letters);
  parts.RevealTileButton =
      AddPowerUp(Corner(room, 1, 0), "RevealTile", "reveal-tile", TextKey::permuto_powerup_reveal_tile);

  // Added after the controls, so it covers them when active; the spelled letters are added next
  // and stay in front of it.
  parts.PowerUpOverlay = tray.Filling("PowerUpOverlay").Boxed("tray", "scrim").Here;
  parts.PowerUpOverlay->SetActive(false);
  parts.SelectedLetters = PermutoSelectedLettersController::In(tray.Pinned("Word", Anchors::At(0.5f, 1), {}, {0, 8}));
  return scene;
};

}
