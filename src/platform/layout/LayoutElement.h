#pragma once
#include "platform/layout/Layout.h"

namespace Platform {

// The room that a node asks of its parent's layout. It replaces what the node's contents ask for.
class LayoutElement : public Component, public LayoutItem {
public:
  struct Options {
    bool IgnoreLayout = false;
    float MinWidth = -1, MinHeight = -1;
    float PreferredWidth = -1, PreferredHeight = -1;
    float FlexibleWidth = -1, FlexibleHeight = -1;
    int Priority = 1;

    bool operator==(const Options&) const = default;
  };

  LayoutElement() = default;
  explicit LayoutElement(const Options& options) : options_(options) {}

  const Options& Get() const { return options_; }
  void Set(const Options&);

  Extent Wanted(Axis) const override;
  int LayoutPriority() const override { return options_.Priority; }
  bool IgnoresLayout() const override { return options_.IgnoreLayout; }

private:
  Options options_;
};

}
