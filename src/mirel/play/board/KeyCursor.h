#pragma once
#include <optional>

#include "mirel/play/board/Board.h"
#include "platform/input/PointerAction.h"

namespace Platform {
struct KeyPress;
}

namespace Mirel::Play {

// The arrow keys move a frame from tile to tile of the Board on this node, and Space chooses the tile. The first key
// only shows the frame, and a press of the pointer hides it.
class KeyCursor : public Component {
public:
  bool EnterChooses = false;  // like Space
  std::string FrameSolid = "key-cursor";
  float Overhang = 3;  // how far the frame extends beyond its tile on each side

  void StayInPlace();  // if the tiles have moved, shows the frame where it was

  Signal<const Board::Tile&> OnMove, OnChoose;
  Signal<> OnHide;

protected:
  void Created() override;
  void Destroyed() override { presses_.Disable(); }

private:
  void InTurn(std::function<void()>);
  void OnKey(const KeyPress&);
  void Step(Vec2 direction);
  void Choose();
  bool IsShown() const;
  void Show();
  void Hide();
  void MoveTo(const Board::Tile&);
  const Board::Tile* Nearest(Vec2 point, std::optional<Vec2> direction = {}) const;

  Board::Tile tile_{};  // the tile that had the frame last
  Vec2 place_;          // where that tile was at the time
  Ref<Node> frame_;
  PointerAction presses_;
};

}
