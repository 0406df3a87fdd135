#pragma once
#include "mirel/services/Mirel.h"
#include "platform/layout/LayoutGroup.h"

namespace Mirel::Play {

// Arranges its members like centred text: each as wide as it wants to be, in as many rows as that takes. The rows
// are about equally long.
class WrappingRows : public LayoutGroup {
public:
  struct Options {
    float RowHeight = 0, Spacing = 0;
    int MinRows = 0;  // room is kept for at least so many rows
  };
  explicit WrappingRows(Options options) : options_(options) {}

protected:
  Extent Measure(Axis) const override;
  void PlaceChildren(Axis) override;

private:
  struct Line {
    std::vector<Node*> Members;
    float Width = 0;
  };
  std::vector<Line> Lines() const;
  std::vector<Line> LinesWithin(float room) const;
  float HeightOf(int rows) const;

  Options options_;
};

}
