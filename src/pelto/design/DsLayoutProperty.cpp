/*
 * Copies a node's placement, active flag and layout options into a snapshot and writes them back
 * to a node. Absent options matter too: a snapshot without group options switches the target's
 * layout group off.
 */
#include "pelto/design/DsLayoutProperty.h"

#include "platform/object/Node.h"

namespace Pelto {

void DsLayoutPropertyTransform::SaveProperty(const Place& place) {
  *this = {place.Anchors(),   place.Pivot(), place.AnchoredPosition(),
           place.SizeDelta(), place.Scale(), place.Rotation()};
}

void DsLayoutPropertyTransform::SetProperty(Place& place) const {
  place.SetAnchors(Anchors);
  place.SetPivot(Pivot);
  place.SetAnchoredPosition(AnchoredPosition);
  place.SetSizeDelta(SizeDelta);
  place.SetScale(Scale);
  place.SetRotation(Rotation);
}

void DsLayoutProperty::SaveObjectProperty(const Node& node, std::string id) {
  *this = {.Id = std::move(id), .Enabled = node.IsSetActive()};
  PropertyTransform.SaveProperty(node.Place);
  // A group that isn't working is saved as no group, so applying the snapshot disables it.
  if (auto* group = node.Find<LinearLayout>(); group && group->Working()) PropertyLayoutGroup = group->Get();
  if (auto* element = node.Find<LayoutElement>()) PropertyLayoutElement = element->Get();
}

void DsLayoutProperty::SetObjectProperty(Node& node, bool isMainObj) const {
  node.SetActive(Enabled);
  // The active flag must be applied first. A node that is still inactive gets none of the other
  // settings.
  if (!node.IsActive()) return;

  if (auto* group = node.Find<LayoutGroup>()) group->SetEnabled(PropertyLayoutGroup.has_value());
  if (auto* group = node.Find<LinearLayout>(); group && PropertyLayoutGroup) group->Set(*PropertyLayoutGroup);
  if (auto* element = node.Find<LayoutElement>(); element && PropertyLayoutElement)
    element->Set(*PropertyLayoutElement);
  if (!isMainObj) PropertyTransform.SetProperty(node.Place);
}

}
