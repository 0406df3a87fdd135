/*
 * Saves, compares, blends and applies the settings of a node and its components. SaveAll creates
 * one DsLayoutParam for the active flag, one for each listed value of the node's Place and one for
 * each component of a supported kind. Each of them refers to its part, holds a copied value and
 * works through three sets of overloads: Save reads the part, Update writes to it and Between
 * mixes two values. A new kind needs a struct, Save and Update, and a line in SaveAll. Without its
 * own Between, it jumps to the target value.
 */
#include "pelto/design/DsLayoutParam.h"

#include "pelto/design/DsControl.h"
#include "pelto/design/DsLayoutChanger.h"
#include "platform/object/SetterLog.h"
#include "platform/ui/CanvasGroup.h"

namespace Pelto {

namespace {

// In each pair, Save and Update have to cover the same fields. If Update left one out, IsCurrent
// could stay false after the value was applied.
void Save(const Node& node, DsLayoutParamActive& to) { to = {node.IsSetActive()}; }
void Update(Node& node, const DsLayoutParamActive& from) { node.SetActive(from.Active); }

template <auto Get, auto Set>
void Save(const Node& node, DsLayoutParamRectTransform<Get, Set>& to) {
  // std::invoke lets Get and Set be member functions of Place or lambdas that take a Place.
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

// The name is enough, because the nested changer keeps the values of its own layouts. Applying it
// runs that changer's ChangeTo on everything it manages.
void Save(const DsLayoutChanger& changer, DsLayoutParamDsLayoutChanger& to) { to = {changer.GetCurrentLayoutName()}; }
void Update(DsLayoutChanger& changer, const DsLayoutParamDsLayoutChanger& from) { changer.ChangeTo(from.LayoutName); }

void Save(const DsControl& button, DsLayoutParamDsButton& to) { to = {button.SelectedPresetIndex()}; }
void Update(DsControl& button, const DsLayoutParamDsButton& from) { button.ChangeTo(from.SelectedPresetIndex); }

void Save(const CanvasGroup& group, DsLayoutParamCanvasGroup& to) {
  to = {group.Alpha(), group.Interactable(), group.BlocksPointer, group.IgnoreParentGroups};
}
void Update(CanvasGroup& group, const DsLayoutParamCanvasGroup& from) {
  group.SetAlpha(from.Alpha);

  group.BlocksPointer = from.BlocksRaycast;
  group.IgnoreParentGroups = from.IgnoreParentsGroup;
  group.SetInteractable(from.Interactable);
}

void Save(const Canvas& canvas, DsLayoutParamCanvas& to) {
  to = {canvas.OverridesSorting(), canvas.SortingOrder(), canvas.Layer()};
}
void Update(Canvas& canvas, const DsLayoutParamCanvas& from) {
  canvas.OverrideSorting(from.OverrideSorting);
  canvas.SetOrder(from.SortingOrder, from.Layer);
}

// Serves the five kinds that are only aliases of a component's Options. T is deduced from the
// component alone, and types without Options drop out of the overload set.
template <class T>
void Save(const T& part, typename T::Options& to) {
  to = part.Get();
}
template <class T>
void Update(T& part, const typename T::Options& from) {
  part.Set(from);
}

// Interpolates a setting. One that can't be interpolated takes its target value at once.
template <class Kind>
Kind Between(const Kind&, const Kind& b, float) {
  // Canvas and button settings, for example, end here. Where a more specific overload exists
  // below, the compiler prefers it to this one.
  return b;
}

template <class V>
V Interpolate(const V& a, const V& b, float t) {
  // From 10 to 30 at 0.25, this gives 10 + 20 * 0.25 = 15.
  return a + (b - a) * t;
}
Anchors Interpolate(const Anchors& a, const Anchors& b, float t) {
  return {Interpolate(a.Min, b.Min, t), Interpolate(a.Max, b.Max, t)};
}
DsColorComponent Interpolate(DsColorComponent a, const DsColorComponent& b, float t) {
  // BlendComponent changes the object it is called on, so `a` is taken by value and the saved
  // setting stays as it is.
  a.BlendComponent(b, t);
  return a;
}

// A node that is shown in either layout is shown during the change.
DsLayoutParamActive Between(const DsLayoutParamActive& a, const DsLayoutParamActive& b, float) {
  // A node that the target layout hides is therefore hidden only at part 1, where UpdateParam
  // applies the saved value and doesn't call Between.
  return {a.Active || b.Active};
}

template <auto Get, auto Set>
DsLayoutParamRectTransform<Get, Set> Between(const DsLayoutParamRectTransform<Get, Set>& a,
                                             const DsLayoutParamRectTransform<Get, Set>& b, float t) {
  return {Interpolate(a.Value, b.Value, t)};
}

ImageDesign Between(const ImageDesign& a, const ImageDesign& b, float t) {
  // Color() falls back to the icon's colour, so designs without an Ink can be blended too. The
  // result always has an Ink, which would block an inherited one. The saved design applied at part
  // 1 takes it away again if it has none itself.
  return {b.Icon, Interpolate(a.Color(), b.Color(), t), b.Green, b.Blue};
}

DsLayoutParamDsImage Between(const DsLayoutParamDsImage& a, const DsLayoutParamDsImage& b, float t) {
  return {b.Enabled, Between(a.Design, b.Design, t)};
}

DsLayoutParamDsSpriteRenderer Between(const DsLayoutParamDsSpriteRenderer& a, const DsLayoutParamDsSpriteRenderer& b,
                                      float t) {
  return {Between(a.Design, b.Design, t), b.DrawMode, Interpolate(a.Size, b.Size, t)};
}

DsLayoutParamDsSolid Between(const DsLayoutParamDsSolid& a, const DsLayoutParamDsSolid& b, float t) {
  // Fill and outline are resolved first, so that a colour set on one side can blend with a solid's
  // default on the other.
  SolidDesign now{a.Design.Solid, Interpolate(a.Design.FillColor(), b.Design.FillColor(), t),
                  Interpolate(a.Design.OutlineColor(), b.Design.OutlineColor(), t)};
  now.Solid.BlendComponent(b.Design.Solid, t);
  return {b.Enabled, Interpolate(a.Opacity, b.Opacity, t), now};
}

DsLayoutParamDsText Between(const DsLayoutParamDsText& a, const DsLayoutParamDsText& b, float t) {
  TextDesign now{a.Design.Style, Interpolate(a.Design.Color(), b.Design.Color(), t)};
  now.Style.BlendComponent(b.Design.Style, t);
  return {b.Enabled, now, b.TextAlignmentOptions};
}

DsLayoutParamCanvasGroup Between(const DsLayoutParamCanvasGroup& a, const DsLayoutParamCanvasGroup& b, float t) {
  // The three switches take their target values at once, and only the alpha is blended.
  auto now = b;
  now.Alpha = Interpolate(a.Alpha, b.Alpha, t);
  return now;
}

DsLayoutParamLayoutElement Between(const DsLayoutParamLayoutElement& a, const DsLayoutParamLayoutElement& b, float t) {
  auto now = b;
  // A size that is negative on either side isn't blended and takes the target value at once. From
  // 40 to 100 at 0.5 the result is 70, but from -1 to 100 it is 100 from the start.
  for (auto size : {&LayoutElement::Options::MinWidth, &LayoutElement::Options::MinHeight,
                    &LayoutElement::Options::PreferredWidth, &LayoutElement::Options::PreferredHeight,
                    &LayoutElement::Options::FlexibleWidth, &LayoutElement::Options::FlexibleHeight})
    if (a.*size >= 0 && b.*size >= 0) now.*size = Interpolate(a.*size, b.*size, t);
  return now;
}

// One saved setting of type Kind, read from a part of type T. The value is fixed in the
// constructor and the other methods are const, so several layouts can share one object, as Record
// does with the as-built settings.
template <class T, class Kind>
class DsLayoutParam final : public DsLayoutParamBase {
public:
  // `owner` and `value` are what the setter gives to the SetterLog.
  DsLayoutParam(T& part, const Object* owner, std::string_view value = {})
      : component_(part), owner_(owner), value_(value) {
    Save(part, saved_);
  }

  // The methods that read or write the component don't check it themselves. If it may be gone,
  // call this first, as NeedsUpdate does.
  bool ValidParam() const override { return bool(component_); }
  bool IsCurrent() const override {
    // Starts without values for plain fields, so each Save has to fill every field that the
    // comparison reads.
    Kind now;
    Save(*component_, now);
    return now == saved_;
  }
  bool WasSet(const SetterLog& log) const override { return log.Has(owner_, value_); }
  void UpdateParam() const override { Update(*component_, saved_); }
  void UpdateParam(const DsLayoutParamBase& from, float part) const override {
    // `from` must hold the same Kind, since Find returns null for another one. At part 1 the saved
    // value is used as it is, which also ends the temporary values that some Between overloads
    // produce.
    Update(*component_, part == 1 ? saved_ : Between(*static_cast<const Kind*>(from.Find(typeid(Kind))), saved_, part));
  }
  std::shared_ptr<const DsLayoutParamBase> SaveAgain() const override {
    // The constructor reads the component, so a new object holds the present value while this one
    // keeps the old.
    return std::make_shared<DsLayoutParam>(*component_, owner_, value_);
  }
  // The pointer leads to the Kind itself, so callers may cast it only to the type they asked for.
  const void* Find(const std::type_info& kind) const override { return kind == typeid(Kind) ? &saved_ : nullptr; }

private:
  Ref<T> component_;
  const Object* owner_;
  // Doesn't own its text, which has to outlive this object. AddAllPlaces and AddSize pass string
  // literals.
  std::string_view value_;
  Kind saved_;
};

using ParamList = std::vector<std::shared_ptr<const DsLayoutParamBase>>;

template <class T, class Kind>
void AddComponent(ParamList& all, Component& part) {
  // The log is asked about the component, not about the matched type. DsControl::ChangeTo, for
  // example, notes its Selectable and not itself.
  if (auto* match = dynamic_cast<T*>(&part)) all.push_back(std::make_shared<DsLayoutParam<T, Kind>>(*match, &part));
}

template <auto Get, auto Set>
void AddPlace(ParamList& all, Node& node, std::string_view value) {
  all.push_back(std::make_shared<DsLayoutParam<Node, DsLayoutParamRectTransform<Get, Set>>>(node, &node, value));
}

template <float Vec2::* Side>
void AddSize(ParamList& all, Node& node) {
  // Width and height are two settings, so a change of one can be stored without the other. Both
  // ask the log for the same name.
  AddPlace<[](const Place& place) { return place.SizeDelta().*Side; },
           [](Place& place, float now) {
             // Reads the present size first, so that the other side keeps whatever value it has
             // now.
             Vec2 size = place.SizeDelta();
             size.*Side = now;
             place.SetSizeDelta(size);
           }>(all, node, "SizeDelta");
}

void AddAllPlaces(ParamList& all, Node& node) {
  // The names have to match those that the setters of Place give to the SetterLog. Otherwise
  // WasSet misses a call that didn't change the value.
  AddPlace<&Place::Anchors, &Place::SetAnchors>(all, node, "Anchors");
  AddPlace<&Place::Pivot, &Place::SetPivot>(all, node, "Pivot");
  AddPlace<&Place::AnchoredPosition, &Place::SetAnchoredPosition>(all, node, "AnchoredPosition");
  AddPlace<&Place::Rotation, &Place::SetRotation>(all, node, "Rotation");
  AddPlace<&Place::Scale, [](Place& place, Vec2 now) { place.SetScale(now); }>(all, node, "Scale");
  AddSize<&Vec2::X>(all, node);
  AddSize<&Vec2::Y>(all, node);
}

}

ParamList DsLayoutParamBase::SaveAll(Node& node) {
  ParamList all{std::make_shared<DsLayoutParam<Node, DsLayoutParamActive>>(node, &node)};
  AddAllPlaces(all, node);
  // A layout applies a node's settings in the order of this list. What has no line here isn't
  // recorded, so a layout function that changes it leaves the change in place.
  for (auto& part : node.Components()) {
    AddComponent<DsImage, DsLayoutParamDsImage>(all, *part);
    AddComponent<DsImageSolid, DsLayoutParamDsSolid>(all, *part);
    AddComponent<DsText, DsLayoutParamDsText>(all, *part);
    AddComponent<DsSpriteRenderer, DsLayoutParamDsSpriteRenderer>(all, *part);
    AddComponent<DsLayoutChanger, DsLayoutParamDsLayoutChanger>(all, *part);
    AddComponent<DsControl, DsLayoutParamDsButton>(all, *part);
    AddComponent<CanvasGroup, DsLayoutParamCanvasGroup>(all, *part);
    AddComponent<Canvas, DsLayoutParamCanvas>(all, *part);
    AddComponent<AspectFitter, DsLayoutParamAspectRatioFitter>(all, *part);
    AddComponent<ContentFitter, DsLayoutParamContentSizeFitter>(all, *part);
    AddComponent<LinearLayout, DsLayoutParamLayoutGroup>(all, *part);
    AddComponent<GridLayout, DsLayoutParamGridLayoutGroup>(all, *part);
    AddComponent<LayoutElement, DsLayoutParamLayoutElement>(all, *part);
  }
  return all;
}

}
