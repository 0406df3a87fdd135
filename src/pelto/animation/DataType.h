#pragma once
#include <functional>

#include "pelto/design/DsComponents.h"
#include "platform/object/Node.h"

namespace Pelto {

// One value of one thing, wherever that keeps it. Nothing where it has no such value.
template <class V>
struct ValueAccess {
  Ref<Object> Of;
  std::function<V()> Get;
  std::function<void(const V&)> Set;
};

template <class V>
concept Measured = std::same_as<V, float> || std::same_as<V, Vec2>;

// Authored values say how far a thing is from where it rests, where that makes sense.
enum class Relation { AsItStands, AddedToRest, TimesRest };
enum class Transform { None, Position, Rotation, Scale };

template <class V>
struct Property {
  std::string_view Name;
  ValueAccess<V> (*On)(Node&, std::string_view name);
  Relation Meant = Relation::AsItStands;
  Pelto::Transform Transform = Transform::None;
};

struct DsSolidColors {
  DsColorComponent FillColor, OutlineColor;
  bool operator==(const DsSolidColors&) const = default;
};

// All that an animation can change. What can't be halved changes when its time is over.
namespace DataType {

extern const Property<float> AnchoredPositionX, AnchoredPositionY, Rotation;
extern const Property<Vec2> Scale;
extern const Property<float> Fade;  // the thing with all below it

extern const Property<Vec2> SizeDelta, SpriteSize, AnchorMin, AnchorMax, AnchorOffsetMin, AnchorOffsetMax, AnchorPivot;
extern const Property<float> AnchorMinX, AnchorMinY, AnchorMaxX, AnchorMaxY;
extern const Property<float> LayoutElementMinWidth, LayoutElementMinHeight, LayoutElementPreferredWidth,
    LayoutElementPreferredHeight, LayoutElementFlexibleWidth, LayoutElementFlexibleHeight;
extern const Property<bool> LayoutElementIgnoreLayout;
extern const Property<int> LayoutElementLayoutPriority;

extern const Property<Color> ImageColor;  // over the colours that a view has by itself
extern const Property<DsColorComponent> DsImageColor, DsSpriteColor, DsTextColor;
extern const Property<DsSolidColors> DsImageSolidColor;
extern const Property<DsSolidComponent> DsImageSolidPreset;
extern const Property<DsTextComponent> DsTextPreset;
Property<float> MaterialPropertyFloat(std::string_view name);  // the name must last
Property<Color> MaterialPropertyColor(std::string_view name);

extern const Property<bool> SceneObject;   // whether it is there at all
extern const Property<bool> Interactable;  // whether it can be used, and hides from the pointer what lies behind
extern const Property<bool> CanvasBlock;   // the latter alone

}

}
