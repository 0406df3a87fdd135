#include "pelto/design/DsLayoutParam.h"

#include "pelto/design/DsControl.h"
#include "pelto/design/DsLayoutChanger.h"
#include "platform/ui/CanvasGroup.h"

namespace Pelto {

namespace {

void Save(const Node& node, DsLayoutParamActive& to) { to = {node.IsSetActive()}; }
void Update(Node& node, const DsLayoutParamActive& from) { node.SetActive(from.Active); }

template <auto Get, auto Set>
void Save(const Node& node, DsLayoutParamRectTransform<Get, Set>& to) {
  to.Value = std::invoke(Get, node.Place);
}
template <auto Get, auto Set>
void Update(Node& node, const DsLayoutParamRectTransform<Get, Set>& from) {
  std::invoke(Set, node.Place, from.Value);
}

void Save(const DsImage& view, DsLayoutParamDsImage& to) { to = {view.IsEnabled(), view.Design()}; }
void Update(DsImage& view, const DsLayoutParamDsImage& from) {
  view.SetEnabled(from.Enabled);
  view.SetDesign(from.Design);
}

void Save(const DsImageSolid& view, DsLayoutParamDsSolid& to) { to = {view.IsEnabled(), view.Alpha(), view.Design()}; }
void Update(DsImageSolid& view, const DsLayoutParamDsSolid& from) {
  view.SetEnabled(from.Enabled);
  view.SetAlpha(from.Opacity);
  view.SetDesign(from.Design);
}

void Save(const DsText& view, DsLayoutParamDsText& to) { to = {view.IsEnabled(), view.Design(), view.Style().Align}; }
void Update(DsText& view, const DsLayoutParamDsText& from) {
  view.SetEnabled(from.Enabled);
  view.SetDesign(from.Design);
  view.SetTextAlignmentOptions(from.TextAlignmentOptions);
}

void Save(const DsSpriteRenderer& view, DsLayoutParamDsSpriteRenderer& to) {
  to = {view.Design(), view.DrawMode(), view.DrawnSize()};
}
void Update(DsSpriteRenderer& view, const DsLayoutParamDsSpriteRenderer& from) {
  view.SetDesign(from.Design);
  view.SetDrawMode(from.DrawMode);
  view.SetDrawnSize(from.Size);
}

void Save(const DsLayoutChanger& changer, DsLayoutParamDsLayoutChanger& to) { to = {changer.GetCurrentLayoutName()}; }
void Update(DsLayoutChanger& changer, const DsLayoutParamDsLayoutChanger& from) { changer.ChangeTo(from.LayoutName); }

void Save(const DsControl& button, DsLayoutParamDsButton& to) { to = {button.SelectedPresetIndex()}; }
void Update(DsControl& button, const DsLayoutParamDsButton& from) { button.ChangeTo(from.SelectedPresetIndex); }

void Save(const CanvasGroup& group, DsLayoutParamCanvasGroup& to) {
  to = {group.Alpha(), group.Interactable, group.BlocksPointer, group.IgnoreParentGroups};
}
void Update(CanvasGroup& group, const DsLayoutParamCanvasGroup& from) {
  group.SetAlpha(from.Alpha);
  group.Interactable = from.Interactable;
  group.BlocksPointer = from.BlocksRaycast;
  group.IgnoreParentGroups = from.IgnoreParentsGroup;
}

void Save(const Canvas& canvas, DsLayoutParamCanvas& to) {
  to = {canvas.OverridesSorting(), canvas.SortingOrder(), canvas.Layer()};
}
void Update(Canvas& canvas, const DsLayoutParamCanvas& from) {
  canvas.OverrideSorting(from.OverrideSorting);
  canvas.SetOrder(from.SortingOrder, from.Layer);
}

template <class T>
void Save(const T& part, typename T::Options& to) {
  to = part.Get();
}
template <class T>
void Update(T& part, const typename T::Options& from) {
  part.Set(from);
}

// Part of the way from one to the other. What can't be halved is as it will be at once.
template <class Kind>
Kind Between(const Kind&, const Kind& b, float) {
  return b;
}

template <class V>
V Mix(const V& a, const V& b, float t) {
  return a + (b - a) * t;
}
Anchors Mix(const Anchors& a, const Anchors& b, float t) { return {Mix(a.Min, b.Min, t), Mix(a.Max, b.Max, t)}; }
DsColorComponent Mix(DsColorComponent a, const DsColorComponent& b, float t) {
  a.BlendComponent(b, t);
  return a;
}

// What goes away stays until the way is over.
DsLayoutParamActive Between(const DsLayoutParamActive& a, const DsLayoutParamActive& b, float) {
  return {a.Active || b.Active};
}

template <auto Get, auto Set>
DsLayoutParamRectTransform<Get, Set> Between(const DsLayoutParamRectTransform<Get, Set>& a,
                                             const DsLayoutParamRectTransform<Get, Set>& b, float t) {
  return {Mix(a.Value, b.Value, t)};
}

ImageDesign Between(const ImageDesign& a, const ImageDesign& b, float t) {
  return {b.Icon, Mix(a.Color(), b.Color(), t), b.Green, b.Blue};
}

DsLayoutParamDsImage Between(const DsLayoutParamDsImage& a, const DsLayoutParamDsImage& b, float t) {
  return {b.Enabled, Between(a.Design, b.Design, t)};
}

DsLayoutParamDsSpriteRenderer Between(const DsLayoutParamDsSpriteRenderer& a, const DsLayoutParamDsSpriteRenderer& b,
                                      float t) {
  return {Between(a.Design, b.Design, t), b.DrawMode, Mix(a.Size, b.Size, t)};
}

DsLayoutParamDsSolid Between(const DsLayoutParamDsSolid& a, const DsLayoutParamDsSolid& b, float t) {
  SolidDesign now{a.Design.Solid, Mix(a.Design.FillColor(), b.Design.FillColor(), t),
                  Mix(a.Design.OutlineColor(), b.Design.OutlineColor(), t)};
  now.Solid.BlendComponent(b.Design.Solid, t);
  return {b.Enabled, Mix(a.Opacity, b.Opacity, t), now};
}

DsLayoutParamDsText Between(const DsLayoutParamDsText& a, const DsLayoutParamDsText& b, float t) {
  TextDesign now{a.Design.Style, Mix(a.Design.Color(), b.Design.Color(), t)};
  now.Style.BlendComponent(b.Design.Style, t);
  return {b.Enabled, now, b.TextAlignmentOptions};
}

DsLayoutParamCanvasGroup Between(const DsLayoutParamCanvasGroup& a, const DsLayoutParamCanvasGroup& b, float t) {
  auto now = b;
  now.Alpha = Mix(a.Alpha, b.Alpha, t);
  return now;
}

DsLayoutParamLayoutElement Between(const DsLayoutParamLayoutElement& a, const DsLayoutParamLayoutElement& b, float t) {
  auto now = b;
  for (auto size : {&LayoutElement::Options::MinWidth, &LayoutElement::Options::MinHeight,
                    &LayoutElement::Options::PreferredWidth, &LayoutElement::Options::PreferredHeight,
                    &LayoutElement::Options::FlexibleWidth, &LayoutElement::Options::FlexibleHeight})
    if (a.*size >= 0 && b.*size >= 0) now.*size = Mix(a.*size, b.*size, t);
  return now;
}

template <class T, class Kind>
class DsLayoutParam final : public DsLayoutParamBase {
public:
  explicit DsLayoutParam(T& part) : Param(part) { Save(part, Saved); }

  bool ValidParam() const override { return bool(Param); }
  bool IsCurrent() const override {
    Kind now;
    Save(*Param, now);
    return now == Saved;
  }
  void UpdateParam() const override { Update(*Param, Saved); }
  void UpdateParam(const DsLayoutParamBase& from, float part) const override {
    Update(*Param, part == 1 ? Saved : Between(*static_cast<const Kind*>(from.Find(typeid(Kind))), Saved, part));
  }
  std::shared_ptr<const DsLayoutParamBase> SaveAgain() const override {
    return std::make_shared<DsLayoutParam>(*Param);
  }
  const void* Find(const std::type_info& kind) const override { return kind == typeid(Kind) ? &Saved : nullptr; }

private:
  Ref<T> Param;
  Kind Saved;
};

using Saved = std::vector<std::shared_ptr<const DsLayoutParamBase>>;

template <class T, class Kind>
void Add(Saved& all, Component& part) {
  if (auto* match = dynamic_cast<T*>(&part)) all.push_back(std::make_shared<DsLayoutParam<T, Kind>>(*match));
}

template <auto Get, auto Set>
void AddPlace(Saved& all, Node& node) {
  all.push_back(std::make_shared<DsLayoutParam<Node, DsLayoutParamRectTransform<Get, Set>>>(node));
}

template <float Vec2::* Side>
void AddSize(Saved& all, Node& node) {
  AddPlace<[](const Place& place) { return place.SizeDelta().*Side; },
           [](Place& place, float now) {
             Vec2 size = place.SizeDelta();
             size.*Side = now;
             place.SetSizeDelta(size);
           }>(all, node);
}

void AddAllPlaces(Saved& all, Node& node) {
  AddPlace<&Place::Anchors, &Place::SetAnchors>(all, node);
  AddPlace<&Place::Pivot, &Place::SetPivot>(all, node);
  AddPlace<&Place::AnchoredPosition, &Place::SetAnchoredPosition>(all, node);
  AddPlace<&Place::Rotation, &Place::SetRotation>(all, node);
  AddPlace<&Place::Scale, [](Place& place, Vec2 now) { place.SetScale(now); }>(all, node);
  AddSize<&Vec2::X>(all, node);
  AddSize<&Vec2::Y>(all, node);
}

}

Saved DsLayoutParamBase::SaveAll(Node& node) {
  Saved all{std::make_shared<DsLayoutParam<Node, DsLayoutParamActive>>(node)};
  AddAllPlaces(all, node);
  for (auto& part : node.Components()) {
    Add<DsImage, DsLayoutParamDsImage>(all, *part);
    Add<DsImageSolid, DsLayoutParamDsSolid>(all, *part);
    Add<DsText, DsLayoutParamDsText>(all, *part);
    Add<DsSpriteRenderer, DsLayoutParamDsSpriteRenderer>(all, *part);
    Add<DsLayoutChanger, DsLayoutParamDsLayoutChanger>(all, *part);
    Add<DsControl, DsLayoutParamDsButton>(all, *part);
    Add<CanvasGroup, DsLayoutParamCanvasGroup>(all, *part);
    Add<Canvas, DsLayoutParamCanvas>(all, *part);
    Add<AspectFitter, DsLayoutParamAspectRatioFitter>(all, *part);
    Add<ContentFitter, DsLayoutParamContentSizeFitter>(all, *part);
    Add<LinearLayout, DsLayoutParamLayoutGroup>(all, *part);
    Add<GridLayout, DsLayoutParamGridLayoutGroup>(all, *part);
    Add<LayoutElement, DsLayoutParamLayoutElement>(all, *part);
  }
  return all;
}

}
