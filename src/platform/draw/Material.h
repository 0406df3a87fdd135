#pragma once
#include <map>
#include <string>
#include <string_view>
#include <variant>

#include "platform/draw/Sprite.h"
#include "platform/geometry/Color.h"

namespace Platform {

// A vector is given as a Color: four numbers.
using MaterialValue = std::variant<float, Color, Sprite::Ref>;

// A way to colour shapes. `Effect` is the body of a GLSL function. It gets `vec4 color`, the colour without the effect,
// and returns the new colour. Colours are multiplied by their alpha. The effect can use its properties by name, and
// these values:
//   Spot          the pixel's position, from 0 to 1 across the whole shape
//   Uv            the pixel's position, from 0 to 1 across the picture
//   Texel(uv)     the picture's colour at a position, which is clear outside of the picture
//   Pixel()       the size of a pixel in units of `Uv`
//   Color, Second, Third   the tints
// A property that is a sprite becomes a function like Texel.
struct Shader {
  std::string Name;
  std::map<std::string, MaterialValue, std::less<>> Properties;
  std::string Effect;

  static void Define(Shader);
  static const Shader* Find(std::string_view name);
};

class Material {
public:
  // If there is no shader of this name, that is logged and the material changes no colours.
  explicit Material(std::string_view shader);

  const std::string& ShaderName() const { return Source->Name; }
  bool Has(std::string_view property) const { return Values.contains(property); }

  float Number(std::string_view property) const;
  Color Paint(std::string_view property) const;
  // Properties that the shader doesn't have are ignored.
  void Set(std::string_view property, MaterialValue);

  const Shader* Source;
  std::map<std::string, MaterialValue, std::less<>> Values;
};

}
