#pragma once
#include <optional>

#include "mirel/play/board/Board.h"
#include "platform/input/PointerAction.h"

namespace Platform {
struct KeyPress;
}

namespace Mirel::Play {

// Lets a board be played without a pointer: the arrow keys move a frame from tile to tile, and Space chooses the tile.
// The first of these keys only shows the frame. Any press of the pointer hides it again. It is added to the
// node of a Board.
class KeyCursor : public Component {
public:
  bool EnterChooses = false;  // Enter chooses a tile too, like Space
  std::string FrameSolid = "key-cursor";
  float Overhang = 3;  // the frame is so much larger than its tile, on each side

  Signal<const Board::Tile&> OnMove, OnChoose;
  Signal<> OnHide;

protected:
  void Created() override;
  void Destroyed() override { presses_.Disable(); }

private:
  void OnKey(const KeyPress&);
  void Step(Vec2 direction);
  void Choose();
  bool IsShown() const;
  void Show();
  void Hide();
  void MoveTo(const Board::Tile&);
  const Board::Tile* Nearest(Vec2 point, std::optional<Vec2> direction = {}) const;

  Board::Tile tile_{};  // the tile that had the frame last
  Ref<Node> frame_;
  PointerAction presses_;
};

}
