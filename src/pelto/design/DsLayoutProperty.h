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

// How a node lies and arranges what is in it, to be given back to it later, or to another one.
struct DsLayoutProperty {
  std::string Id;
  bool Enabled = false;
  DsLayoutPropertyTransform PropertyTransform;
  std::optional<LinearLayout::Options> PropertyLayoutGroup;
  std::optional<LayoutElement::Options> PropertyLayoutElement;

  void SaveObjectProperty(const Node&, std::string id);
  // The main object stays where it is.
  void SetObjectProperty(Node&, bool isMainObj) const;
};

}
