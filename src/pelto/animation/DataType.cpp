/*
 * Defines the table of animatable properties, each a name with a function that binds it to a node.
 * Binding looks up the component that holds the value and returns a getter and a setter, or an
 * empty access if there is none. Values inside a larger struct are written by reading the struct,
 * changing one member and storing it back. Position, rotation, scale and fade are authored
 * relative to the resting value, while the others are written as they are.
 */
#include "pelto/animation/DataType.h"

#include "pelto/design/DsImage.h"
#include "pelto/design/DsImageSolid.h"
#include "pelto/design/DsText.h"
#include "platform/layout/LayoutElement.h"
#include "platform/ui/CanvasGroup.h"

namespace Pelto {

namespace {

// A missing CanvasGroup is added, so the properties that use one work on any node. For other
// components a missing one gives null, which leaves the access empty.
template <class T>
T* FindTarget(Node& node) {
  if constexpr (std::same_as<T, Node>)
    return &node;
  else if constexpr (std::same_as<T, Place>)
    return &node.Place;
  else if constexpr (std::same_as<T, CanvasGroup>)
    return node.Find<T>() ? node.Find<T>() : &node.Add<T>();
  else
    return node.Find<T>();
}

template <class T, auto Get, auto Set>
auto Access(Node& node, std::string_view) {
  using V = std::decay_t<std::invoke_result_t<decltype(Get), T&>>;
  T* target = FindTarget<T>(node);
  // The empty owner is the sign of failure: `DrivenValues::Find` returns null for it, and a
  // timeline then skips the property.
  if (!target) return ValueAccess<V>{};

  // The getter and setter keep a raw pointer, so the owner has to be the object that the pointer
  // depends on: the target itself if it is an Object, otherwise the node.
  Ref<Object> owner = node;
  if constexpr (std::derived_from<T, Object>) owner = *target;
  return ValueAccess<V>{owner, [target]() -> V { return std::invoke(Get, *target); },
                        [target](const V& value) { std::invoke(Set, *target, value); }};
}

// Follows a path of member pointers. For example, `&Anchors::Min, &Vec2::X` leads to
// `whole.Min.X`.
template <auto First, auto... Rest>
auto& MemberOf(auto& whole) {
  if constexpr (sizeof...(Rest) == 0)
    return whole.*First;
  else
    return MemberOf<Rest...>(whole.*First);
}

// Accesses one member of a value, so that other animations can move the rest.
template <class T, auto Get, auto Set, auto... Path>
auto AccessMember(Node& node, std::string_view name) {
  // The lambda returns by value, so the result doesn't refer to the local copy.
  constexpr auto get = [](T& target) {
    auto whole = std::invoke(Get, target);
    return MemberOf<Path...>(whole);
  };
  // The whole is read afresh at each write. With a position of (3, 5), writing 10 to X stores (10,
  // 5), and a Y that was changed in the meantime is kept.
  constexpr auto set = [](T& target, const auto& value) {
    auto whole = std::invoke(Get, target);
    MemberOf<Path...>(whole) = value;
    std::invoke(Set, target, whole);
  };
  // Neither lambda captures anything, which allows them to be template arguments. Each path thus
  // gets a plain function of its own, as `Property::Access` is a plain function pointer.
  return Access<T, get, set>(node, name);
}

template <auto... Path>
constexpr auto Position = AccessMember<Place, &Place::AnchoredPosition, &Place::SetAnchoredPosition, Path...>;
template <auto... Path>
constexpr auto Anchor = AccessMember<Place, &Place::Anchors, &Place::SetAnchors, Path...>;
template <auto Option>
constexpr auto LayoutOption = AccessMember<LayoutElement, &LayoutElement::Get, &LayoutElement::Set, Option>;

// Reads the colour from the view's design but writes it through the view's `SetColor`.
template <class View>
constexpr auto DesignColor = Access<View, [](View& view) { return view.Design().Color(); },
                                    [](View& view, const DsColorComponent& value) { view.SetColor(value); }>;

// Unlike the other accessors, this one needs the name to find its value. The lambdas capture only
// the view of the name, not its characters.
template <class V>
ValueAccess<V> AccessMaterial(Node& node, std::string_view name) {
  auto* view = node.Find<Visual>();
  if (!view || !view->GetMaterial() || !view->GetMaterial()->Has(name)) return {};
  // The value is looked up at each read, as `SetMaterial` may have replaced the material since. It
  // must be stored as a V, or `std::get` throws.
  return {*view, [=] { return std::get<V>(view->GetMaterial()->Values.find(name)->second); },
          [=](const V& value) {
            // Changes a copy and hands that to the view, so the current material is not edited in
            // place.
            auto material = *view->GetMaterial();
            material.Set(name, value);
            view->SetMaterial(std::move(material));
          }};
}

using LayoutOptions = LayoutElement::Options;
constexpr auto Added = Relation::AddedToRest, Times = Relation::TimesRest;

}

namespace DataType {

// The authored value is an offset: with a resting X of 100, -20 puts the node at 80. The last
// argument lets an animation's settings ignore or scale the movement.
const Property<float> AnchoredPositionX{"AnchoredPositionX", Position<&Vec2::X>, Added, Transform::Position};
const Property<float> AnchoredPositionY{"AnchoredPositionY", Position<&Vec2::Y>, Added, Transform::Position};
const Property<float> Rotation{"Rotation", Access<Place, &Place::Rotation, &Place::SetRotation>, Added,
                               Transform::Rotation};
// The authored value is a factor for each axis: with a resting scale of 2, 0.5 gives 1.
const Property<Vec2> Scale{"Scale",
                           Access<Place, &Place::Scale, [](Place& place, Vec2 value) { place.SetScale(value); }>, Times,
                           Transform::Scale};
// This is relative to the resting alpha but has no Transform, so the ignore flags and
// `TransformScale` don't affect it.
const Property<float> Fade{"Fade", Access<CanvasGroup, &CanvasGroup::Alpha, &CanvasGroup::SetAlpha>, Times};

// From here on the relation is left at Absolute, so the resting value matters only for a reset.
const Property<Vec2> SizeDelta{"SizeDelta", Access<Place, &Place::SizeDelta, &Place::SetSizeDelta>};
const Property<Vec2> SpriteSize{"SpriteSize",
                                Access<SpriteRenderer, &SpriteRenderer::DrawnSize, &SpriteRenderer::SetDrawnSize>};
const Property<Vec2> AnchorMin{"AnchorMin", Anchor<&Anchors::Min>}, AnchorMax{"AnchorMax", Anchor<&Anchors::Max>};
const Property<float> AnchorMinX{"AnchorMinX", Anchor<&Anchors::Min, &Vec2::X>};
const Property<float> AnchorMinY{"AnchorMinY", Anchor<&Anchors::Min, &Vec2::Y>};
const Property<float> AnchorMaxX{"AnchorMaxX", Anchor<&Anchors::Max, &Vec2::X>};
const Property<float> AnchorMaxY{"AnchorMaxY", Anchor<&Anchors::Max, &Vec2::Y>};
const Property<Vec2> AnchorOffsetMin{"AnchorOffsetMin", Access<Place, &Place::OffsetMin, &Place::SetOffsetMin>};
const Property<Vec2> AnchorOffsetMax{"AnchorOffsetMax", Access<Place, &Place::OffsetMax, &Place::SetOffsetMax>};
const Property<Vec2> AnchorPivot{"AnchorPivot", Access<Place, &Place::Pivot, &Place::SetPivot>};

const Property<float> LayoutElementMinWidth{"LayoutElementMinWidth", LayoutOption<&LayoutOptions::MinWidth>};
const Property<float> LayoutElementMinHeight{"LayoutElementMinHeight", LayoutOption<&LayoutOptions::MinHeight>};
const Property<float> LayoutElementPreferredWidth{"LayoutElementPreferredWidth",
                                                  LayoutOption<&LayoutOptions::PreferredWidth>};
const Property<float> LayoutElementPreferredHeight{"LayoutElementPreferredHeight",
                                                   LayoutOption<&LayoutOptions::PreferredHeight>};
const Property<float> LayoutElementFlexibleWidth{"LayoutElementFlexibleWidth",
                                                 LayoutOption<&LayoutOptions::FlexibleWidth>};
const Property<float> LayoutElementFlexibleHeight{"LayoutElementFlexibleHeight",
                                                  LayoutOption<&LayoutOptions::FlexibleHeight>};
const Property<bool> LayoutElementIgnoreLayout{"LayoutElementIgnoreLayout", LayoutOption<&LayoutOptions::IgnoreLayout>};
const Property<int> LayoutElementLayoutPriority{"LayoutElementLayoutPriority", LayoutOption<&LayoutOptions::Priority>};

const Property<Color> ImageColor{"ImageColor", Access<Visual, &Visual::Color, &Visual::SetColor>};
const Property<DsColorComponent> DsImageColor{"DsImageColor", DesignColor<DsImage>};
const Property<DsColorComponent> DsSpriteColor{"DsSpriteColor", DesignColor<DsSpriteRenderer>};
const Property<DsColorComponent> DsTextColor{"DsTextColor", DesignColor<DsText>};
// Both colours form one value because `SetColor` takes them together.
const Property<DsSolidColors> DsImageSolidColor{
    "DsImageSolidColor",
    Access<DsImageSolid,
           [](DsImageSolid& box) { return DsSolidColors{box.Design().FillColor(), box.Design().OutlineColor()}; },
           [](DsImageSolid& box, const DsSolidColors& value) { box.SetColor(value.FillColor, value.OutlineColor); }>};
const Property<DsSolidComponent> DsImageSolidPreset{
    "DsImageSolidPreset",
    Access<DsImageSolid, [](DsImageSolid& box) { return box.Design().Solid; }, &DsImageSolid::SetSolidPreset>};
const Property<DsTextComponent> DsTextPreset{
    "DsTextPreset", Access<DsText, [](DsText& text) { return text.Design().Style; }, &DsText::SetTextPreset>};

// Every float property of a material shares this accessor, so only the name tells them apart. A
// colour of the same name differs by its accessor.
Property<float> MaterialPropertyFloat(std::string_view name) { return {name, AccessMaterial<float>}; }
Property<Color> MaterialPropertyColor(std::string_view name) { return {name, AccessMaterial<Color>}; }

const Property<bool> SceneObject{"SceneObject", Access<Node, &Node::IsSetActive, &Node::SetActive>};
const Property<bool> Interactable{"Interactable",
                                  Access<CanvasGroup, &CanvasGroup::Interactable, [](CanvasGroup& group, bool value) {
                                    // The pointer flag follows each write, but only `Interactable`
                                    // is read back, so that flag alone determines the resting
                                    // value.
                                    group.SetInteractable(value);
                                    group.BlocksPointer = value;
                                  }>};
const Property<bool> CanvasBlock{"CanvasBlock",
                                 Access<CanvasGroup, &CanvasGroup::BlocksPointer,
                                        [](CanvasGroup& group, bool value) { group.BlocksPointer = value; }>};

}

}
