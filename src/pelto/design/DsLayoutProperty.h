#pragma once
#include <optional>
#include <string>

#include "pelto/Pelto.h"
#include "platform/layout/LayoutElement.h"
#include "platform/layout/LinearLayout.h"
#include "platform/object/Place.h"

namespace Pelto {

struct DsLayoutPropertyTransform {
  Platform::Anchors Anchors;
  Vec2 Pivot, AnchoredPosition, SizeDelta, Scale;
  float Rotation = 0;

  void SaveProperty(const Place&);
  void SetProperty(Place&) const;
};

// A snapshot of a node's place and layout settings, to be applied later to it or to another node.
struct DsLayoutProperty {
  std::string Id;
  bool Enabled = false;
  DsLayoutPropertyTransform PropertyTransform;
  std::optional<LinearLayout::Options> PropertyLayoutGroup;
  std::optional<LayoutElement::Options> PropertyLayoutElement;

  void SaveObjectProperty(const Node&, std::string id);
  // If `isMainObj` is true, the place is not applied.
  void SetObjectProperty(Node&, bool isMainObj) const;
};

}
