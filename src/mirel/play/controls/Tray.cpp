/*
 * Builds the lower part of a game screen: the board's room, the tray and its buttons. Both trays
 * share one washed column and differ only in gaps and padding.
 */
#include "mirel/play/controls/Tray.h"

#include "mirel/services/values/GameFacts.h"

namespace Mirel::Play {

static Builder AddWashedColumn(Builder& body, PuzzleType type, const Stack& stack) {
  return body.Column(stack).Named("Tray").Boxed("tray", fmt::format("{}-wash", FactsOf(type).Name));
}

// The outer node grows into the free height, and the inner one fills it less the margin.
Builder AddBoardRoom(Builder& body, float margin) { return body.Child("Room", {.Grow = 1}).Filling("Board", margin); }

Builder AddTray(Builder& body, PuzzleType type) {
  return AddWashedColumn(body, type, {.Spacing = 20, .Padding = {.Left = 14, .Right = 14, .Top = 22, .Bottom = 30}});
}

Builder AddKeyboardTray(Builder& body, PuzzleType type) {
  return AddWashedColumn(body, type, {.Spacing = 8, .Padding = {.Left = 12, .Right = 12, .Top = 13, .Bottom = 18}});
}

Builder AddTrayButton(Builder& row, std::string_view icon, const Words& label) {
  auto face =
      row.Pressable("Ghost", {.Height = 62, .Grow = 1, .Spacing = 8, .Padding = Margins::Of(12, 0), .Stretch = false},
                    Axis::Horizontal);
  face.Icon(icon, 28);
  // Without a label only the icon is added, which leaves the caller to add its own words.
  if (!label.empty()) face.Text("pill", label);
  return face;
}

}
