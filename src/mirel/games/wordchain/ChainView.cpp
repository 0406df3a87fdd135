/*
 * Draws the column beside the rows: a ring for each word, with a link or a faint dot between
 * neighbours. The solved flags and the current word are the only state, and `Paint` derives the
 * look of every ring and link from them. `SetCurrent` and `Solve` change that state and repaint
 * only if it really changed.
 */
#include "mirel/games/wordchain/ChainView.h"

#include "pelto/design/DsImageSolid.h"
#include "platform/motion/Animate.h"

namespace Mirel::WordChain {

ChainView& ChainView::In(Builder area, const std::vector<bool>& solved, float pitch) {
  auto& chain = area.Add<ChainView>();
  int words = int(solved.size());
  // The column is centred on zero with the first word on top: five words at pitch 64 put the rings
  // at 128, 64, 0, -64 and -128.
  float top = float(words - 1) * pitch / 2;
  for (int word = 0; word < words; word++) {
    auto ring = area.Pinned("Ring", {}, {Width - 2, 51}, {0, top - float(word) * pitch});
    chain.rings_.push_back({ring.Add<DsImageSolid>("chain-ring"), solved[word]});
  }
  for (int link = 0; link + 1 < words; link++) {
    Vec2 between{0, top - (float(link) + 0.5f) * pitch};
    area.Pinned("Gap", {}, {6, 6}, between).Boxed("dot", "faint");
    chain.links_.emplace_back(area.Pinned("Link", {}, {12, 48}, between).Boxed("chain-link").Here);
  }
  chain.Paint();
  return chain;
}

void ChainView::SetCurrent(std::optional<int> word) {
  if (std::exchange(current_, word) != word) Paint();
}

void ChainView::Solve(int word) {
  if (std::exchange(rings_[word].Solved, true)) return;
  Paint();
  // `Paint` must run before this loop, because only links that it has made active grow. The first
  // and the last word have a link on one side only.
  for (int link : {word - 1, word}) {
    if (link < 0 || link >= int(links_.size()) || !links_[link]->IsSetActive()) continue;
    links_[link]->Place.SetScale(Vec2{1, 0});
    Animate(links_[link]).Scale(1, 0.3f).With(Ease::OutBack);
  }
}

void ChainView::Paint() {
  for (int word = 0; auto& ring : rings_) {
    bool isCurrent = current_ == word++;
    ring.Box->SetSolidPreset(ring.Solved ? "chain-ring-solved" : isCurrent ? "chain-ring-current" : "chain-ring");
  }
  for (std::size_t link = 0; link < links_.size(); link++)
    links_[link]->SetActive(rings_[link].Solved && rings_[link + 1].Solved);
}

}
