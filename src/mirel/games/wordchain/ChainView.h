#pragma once
#include "mirel/services/Mirel.h"
#include "pelto/ui/Builder.h"

namespace Pelto {
class DsImageSolid;
}

namespace Mirel::WordChain {

// Each word has a ring, and a link connects the rings of two solved words.
class ChainView : public Component {
public:
  static constexpr float Width = 36;

  // `solved` has one value for each word. `pitch` is the distance between two words.
  static ChainView& In(Builder area, const std::vector<bool>& solved, float pitch);

  void SetCurrent(std::optional<int> word);
  void Solve(int word);  // closes the links between this word and its solved neighbours

private:
  struct Ring {
    Ref<DsImageSolid> Box;
    bool Solved = false;
  };

  void Paint();

  std::vector<Ring> rings_;
  std::vector<Ref<Node>> links_;  // each link is below the ring with the same index
  std::optional<int> current_;
};

}
