#pragma once
#include "mirel/services/Mirel.h"
#include "pelto/ui/Builder.h"

namespace Pelto {
class DsImageSolid;
}

namespace Mirel::WordChain {

// The chain beside the words: a ring for each word, and between two solved words a link.
class ChainView : public Component {
public:
  static constexpr float Width = 36;

  // `solved` has one entry for each word. The words are `pitch` apart, around the middle of the area.
  static ChainView& In(Builder area, const std::vector<bool>& solved, float pitch);

  void SetCurrent(std::optional<int> word);
  void Solve(int word);  // the links to its solved neighbours snap shut

private:
  struct Ring {
    Ref<DsImageSolid> Box;
    bool Solved = false;
  };

  void Paint();

  std::vector<Ring> rings_;
  std::vector<Ref<Node>> links_;  // each below the ring of its index
  std::optional<int> current_;
};

}
