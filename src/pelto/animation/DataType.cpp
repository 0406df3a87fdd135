#include "pelto/animation/DataType.h"

#include "pelto/design/DsImage.h"
#include "pelto/design/DsImageSolid.h"
#include "pelto/design/DsText.h"
#include "platform/layout/LayoutElement.h"
#include "platform/ui/CanvasGroup.h"

namespace Pelto {

namespace {

template <class T>
T* PartOf(Node& node) {
  if constexpr (std::same_as<T, Node>)
    return &node;
  else if constexpr (std::same_as<T, Place>)
    return &node.Place;
  else if constexpr (std::same_as<T, CanvasGroup>)
    return node.Find<T>() ? node.Find<T>() : &node.Add<T>();
  else
    return node.Find<T>();
}

// What a thing says when it is asked, and is told.
template <class T, auto Get, auto Set>
auto Of(Node& node, std::string_view) {
  using V = std::decay_t<std::invoke_result_t<decltype(Get), T&>>;
  T* part = PartOf<T>(node);
  if (!part) return ValueAccess<V>{};

  Ref<Object> owner = node;
  if constexpr (std::derived_from<T, Object>) owner = *part;
  return ValueAccess<V>{owner, [part]() -> V { return std::invoke(Get, *part); },
                        [part](const V& now) { std::invoke(Set, *part, now); }};
}

template <auto First, auto... Rest>
auto& In(auto& whole) {
  if constexpr (sizeof...(Rest) == 0)
    return whole.*First;
  else
    return In<Rest...>(whole.*First);
}

// One part of that; the others stay free for others to move.
template <class T, auto Get, auto Set, auto... Path>
auto PartlyOf(Node& node, std::string_view name) {
  constexpr auto get = [](T& part) {
    auto whole = std::invoke(Get, part);
    return In<Path...>(whole);
  };
  constexpr auto set = [](T& part, const auto& now) {
    auto whole = std::invoke(Get, part);
    In<Path...>(whole) = now;
    std::invoke(Set, part, whole);
  };
  return Of<T, get, set>(node, name);
}

template <auto... Path>
constexpr auto Position = PartlyOf<Place, &Place::AnchoredPosition, &Place::SetAnchoredPosition, Path...>;
template <auto... Path>
constexpr auto Anchor = PartlyOf<Place, &Place::Anchors, &Place::SetAnchors, Path...>;
template <auto Option>
constexpr auto Wish = PartlyOf<LayoutElement, &LayoutElement::Get, &LayoutElement::Set, Option>;

template <class View>
constexpr auto Ink = Of<View, [](View& view) { return view.Design().Color(); },
                        [](View& view, const DsColorComponent& now) { view.SetColor(now); }>;

template <class V>
ValueAccess<V> OfMaterial(Node& node, std::string_view name) {
  auto* view = node.Find<Visual>();
  if (!view || !view->GetMaterial() || !view->GetMaterial()->Has(name)) return {};
  return {*view, [=] { return std::get<V>(view->GetMaterial()->Values.find(name)->second); },
          [=](const V& now) {
            auto material = *view->GetMaterial();
            material.Set(name, now);
            view->SetMaterial(std::move(material));
          }};
}

using Wishes = LayoutElement::Options;
constexpr auto Added = Relation::AddedToRest, Times = Relation::TimesRest;

}

namespace DataType {

const Property<float> AnchoredPositionX{"AnchoredPositionX", Position<&Vec2::X>, Added, Transform::Position};
const Property<float> AnchoredPositionY{"AnchoredPositionY", Position<&Vec2::Y>, Added, Transform::Position};
const Property<float> Rotation{"Rotation", Of<Place, &Place::Rotation, &Place::SetRotation>, Added,
                               Transform::Rotation};
const Property<Vec2> Scale{"Scale", Of<Place, &Place::Scale, [](Place& place, Vec2 now) { place.SetScale(now); }>,
                           Times, Transform::Scale};
const Property<float> Fade{"Fade", Of<CanvasGroup, &CanvasGroup::Alpha, &CanvasGroup::SetAlpha>, Times};

const Property<Vec2> SizeDelta{"SizeDelta", Of<Place, &Place::SizeDelta, &Place::SetSizeDelta>};
const Property<Vec2> SpriteSize{"SpriteSize",
                                Of<SpriteRenderer, &SpriteRenderer::DrawnSize, &SpriteRenderer::SetDrawnSize>};
const Property<Vec2> AnchorMin{"AnchorMin", Anchor<&Anchors::Min>}, AnchorMax{"AnchorMax", Anchor<&Anchors::Max>};
const Property<float> AnchorMinX{"AnchorMinX", Anchor<&Anchors::Min, &Vec2::X>};
const Property<float> AnchorMinY{"AnchorMinY", Anchor<&Anchors::Min, &Vec2::Y>};
const Property<float> AnchorMaxX{"AnchorMaxX", Anchor<&Anchors::Max, &Vec2::X>};
const Property<float> AnchorMaxY{"AnchorMaxY", Anchor<&Anchors::Max, &Vec2::Y>};
const Property<Vec2> AnchorOffsetMin{"AnchorOffsetMin", Of<Place, &Place::OffsetMin, &Place::SetOffsetMin>};
const Property<Vec2> AnchorOffsetMax{"AnchorOffsetMax", Of<Place, &Place::OffsetMax, &Place::SetOffsetMax>};
const Property<Vec2> AnchorPivot{"AnchorPivot", Of<Place, &Place::Pivot, &Place::SetPivot>};

const Property<float> LayoutElementMinWidth{"LayoutElementMinWidth", Wish<&Wishes::MinWidth>};
const Property<float> LayoutElementMinHeight{"LayoutElementMinHeight", Wish<&Wishes::MinHeight>};
const Property<float> LayoutElementPreferredWidth{"LayoutElementPreferredWidth", Wish<&Wishes::PreferredWidth>};
const Property<float> LayoutElementPreferredHeight{"LayoutElementPreferredHeight", Wish<&Wishes::PreferredHeight>};
const Property<float> LayoutElementFlexibleWidth{"LayoutElementFlexibleWidth", Wish<&Wishes::FlexibleWidth>};
const Property<float> LayoutElementFlexibleHeight{"LayoutElementFlexibleHeight", Wish<&Wishes::FlexibleHeight>};
const Property<bool> LayoutElementIgnoreLayout{"LayoutElementIgnoreLayout", Wish<&Wishes::IgnoreLayout>};
const Property<int> LayoutElementLayoutPriority{"LayoutElementLayoutPriority", Wish<&Wishes::Priority>};

const Property<Color> ImageColor{"ImageColor", Of<Visual, &Visual::Color, &Visual::SetColor>};
const Property<DsColorComponent> DsImageColor{"DsImageColor", Ink<DsImage>};
const Property<DsColorComponent> DsSpriteColor{"DsSpriteColor", Ink<DsSpriteRenderer>};
const Property<DsColorComponent> DsTextColor{"DsTextColor", Ink<DsText>};
const Property<DsSolidColors> DsImageSolidColor{
    "DsImageSolidColor",
    Of<DsImageSolid,
       [](DsImageSolid& box) { return DsSolidColors{box.Design().FillColor(), box.Design().OutlineColor()}; },
       [](DsImageSolid& box, const DsSolidColors& now) { box.SetColor(now.FillColor, now.OutlineColor); }>};
const Property<DsSolidComponent> DsImageSolidPreset{
    "DsImageSolidPreset",
    Of<DsImageSolid, [](DsImageSolid& box) { return box.Design().Solid; }, &DsImageSolid::SetSolidPreset>};
const Property<DsTextComponent> DsTextPreset{
    "DsTextPreset", Of<DsText, [](DsText& text) { return text.Design().Style; }, &DsText::SetTextPreset>};

Property<float> MaterialPropertyFloat(std::string_view name) { return {name, OfMaterial<float>}; }
Property<Color> MaterialPropertyColor(std::string_view name) { return {name, OfMaterial<Color>}; }

const Property<bool> SceneObject{"SceneObject", Of<Node, &Node::IsSetActive, &Node::SetActive>};
const Property<bool> Interactable{"Interactable",
                                  Of<CanvasGroup, &CanvasGroup::Interactable,
                                     [](CanvasGroup& g, bool now) { g.Interactable = g.BlocksPointer = now; }>};
const Property<bool> CanvasBlock{
    "CanvasBlock",
    Of<CanvasGroup, &CanvasGroup::BlocksPointer, [](CanvasGroup& g, bool now) { g.BlocksPointer = now; }>};

}

}
