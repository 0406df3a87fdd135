#pragma once
#include "mirel/services/Mirel.h"
#include "platform/layout/LayoutGroup.h"

namespace Mirel::Play {

// Arranges its members in centred rows of about the same length.
class WrappingRows : public LayoutGroup {
public:
  struct Options {
    float RowHeight = 0, Spacing = 0;
    int MinRows = 0;  // there is room for at least this many rows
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
