#pragma once
#include <map>
#include <memory>
#include <string>
#include <string_view>
#include <variant>
#include <vector>

#include "platform/draw/Sprite.h"
#include "platform/geometry/Color.h"

namespace Platform {

// A vector is given as a Color: four numbers.
using MaterialValue = std::variant<float, Color, Sprite::Ref>;

// How things are coloured. `Effect` is the body of a GLSL function that gets `vec4 color`, the colour as it would be
// without it, and returns another; colours are multiplied by their alpha. It may use its properties by name, and
//   Spot         where the pixel is, from 0 to 1 across what is drawn,
//   Uv           the same across the picture,
//   Texel(uv)    the colour of the picture there, nothing beside it; a sprite among the properties is such a function,
//   Pixel()      how much of `Uv` a pixel is,
//   Color, Second, Third   the tints.
struct Shader {
  std::string Name;
  std::map<std::string, MaterialValue, std::less<>> Properties;
  std::string Effect;

  static void Define(Shader);
  static const Shader* Find(std::string_view name);
};

// A shader with values for its properties. To clone one is to copy it.
class Material {
public:
  // An unknown shader is logged and colours nothing.
  explicit Material(std::string_view shader);

  const std::string& ShaderName() const { return Source->Name; }
  bool Has(std::string_view property) const { return Values.contains(property); }

  float Number(std::string_view property) const;
  Color Paint(std::string_view property) const;
  // Names that the shader lacks are ignored.
  void Set(std::string_view property, MaterialValue);

  const Shader* Source;
  std::map<std::string, MaterialValue, std::less<>> Values;
};

}
