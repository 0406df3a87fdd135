#include "mirel/play/controls/Tray.h"

#include "mirel/services/puzzle/GameFacts.h"

namespace Mirel::Play {

Builder AddTray(Builder& body, PuzzleType type) {
  auto tray = body.Column({.Spacing = 20, .Padding = {.Left = 14, .Right = 14, .Top = 22, .Bottom = 30}});
  return tray.Named("Tray").Boxed("tray", fmt::format("{}-wash", FactsOf(type).Name));
}

Builder AddTrayButton(Builder& row, std::string_view icon, const Words& label) {
  auto face =
      row.Pressable("Ghost", {.Height = 62, .Grow = 1, .Spacing = 8, .Padding = Margins::Of(12, 0), .Stretch = false},
                    Axis::Horizontal);
  face.Icon(icon, 28);
  face.Text("pill", label);
  return face;
}

}
