#pragma once
#include <functional>

#include "pelto/design/DsComponents.h"
#include "platform/object/Node.h"

namespace Pelto {

// Reads and writes one animated property of a node. Empty if the node lacks it.
template <class V>
struct ValueAccess {
  Ref<Object> Owner;
  std::function<V()> Get;
  std::function<void(const V&)> Set;
};

template <class V>
concept Arithmetic = std::same_as<V, float> || std::same_as<V, Vec2>;

// How an authored value relates to the property's resting value, which is the one it has without animation.
enum class Relation { Absolute, AddedToRest, TimesRest };
enum class Transform { None, Position, Rotation, Scale };

template <class V>
struct Property {
  std::string_view Name;
  ValueAccess<V> (*Access)(Node&, std::string_view name);
  Pelto::Relation Relation = Pelto::Relation::Absolute;
  Pelto::Transform Transform = Transform::None;
};

struct DsSolidColors {
  DsColorComponent FillColor, OutlineColor;
  bool operator==(const DsSolidColors&) const = default;
};

// The properties that an animation can change. Those that can't be interpolated switch at the end of their segment.
namespace DataType {

extern const Property<float> AnchoredPositionX, AnchoredPositionY, Rotation;
extern const Property<Vec2> Scale;
extern const Property<float> Fade;  // fades the node and its descendants

extern const Property<Vec2> SizeDelta, SpriteSize, AnchorMin, AnchorMax, AnchorOffsetMin, AnchorOffsetMax, AnchorPivot;
extern const Property<float> AnchorMinX, AnchorMinY, AnchorMaxX, AnchorMaxY;
extern const Property<float> LayoutElementMinWidth, LayoutElementMinHeight, LayoutElementPreferredWidth,
    LayoutElementPreferredHeight, LayoutElementFlexibleWidth, LayoutElementFlexibleHeight;
extern const Property<bool> LayoutElementIgnoreLayout;
extern const Property<int> LayoutElementLayoutPriority;

extern const Property<Color> ImageColor;  // multiplies the view's own colours
extern const Property<DsColorComponent> DsImageColor, DsSpriteColor, DsTextColor;
extern const Property<DsSolidColors> DsImageSolidColor;
extern const Property<DsSolidComponent> DsImageSolidPreset;
extern const Property<DsTextComponent> DsTextPreset;
Property<float> MaterialPropertyFloat(std::string_view name);  // `name` must outlive the animation
Property<Color> MaterialPropertyColor(std::string_view name);

extern const Property<bool> SceneObject;   // whether the node is active
extern const Property<bool> Interactable;  // whether its controls are enabled and it catches the pointer
extern const Property<bool> CanvasBlock;   // whether it catches the pointer

}

}
