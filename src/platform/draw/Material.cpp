/*
 * Keeps a table of shaders by name and gives each material its own copy of its shader's values.
 * The shader fixes which properties exist and their types: reading a missing or mistyped one gives
 * 0 or a clear colour, and Set ignores it.
 */
#include "platform/draw/Material.h"

#include "platform/draw/gpu/Effects.h"
#include "platform/log/Log.h"

namespace Platform {

namespace {

std::map<std::string, Shader, std::less<>>& Known() {
  static auto shaders = [] {
    std::map<std::string, Shader, std::less<>> all;
    for (const Shader& effect : Effects()) all.emplace(effect.Name, effect);
    return all;
  }();
  return shaders;
}

}

void Shader::Define(Shader shader) {
  // The key needs its own copy, because the shader is moved into the table by the same call.
  std::string name = shader.Name;
  // Replacing a shader keeps its address, so existing materials see the new one through Source but
  // keep their old Values.
  Known().insert_or_assign(std::move(name), std::move(shader));
}

const Shader* Shader::Find(std::string_view name) {
  auto found = Known().find(name);
  return found == Known().end() ? nullptr : &found->second;
}

Material::Material(std::string_view shader) : Source(Shader::Find(shader)) {
  if (!Source) {
    static const Shader plain;
    Log::Warning("There is no shader {}.", shader);
    Source = &plain;
  }
  Values = Source->Properties;
}

float Material::Number(std::string_view property) const {
  auto found = Values.find(property);
  auto* number = found == Values.end() ? nullptr : std::get_if<float>(&found->second);
  return number ? *number : 0;
}

Color Material::Paint(std::string_view property) const {
  auto found = Values.find(property);
  auto* color = found == Values.end() ? nullptr : std::get_if<Color>(&found->second);
  return color ? *color : Color::Clear;
}

void Material::Set(std::string_view property, MaterialValue value) {
  auto found = Values.find(property);
  if (found != Values.end() && found->second.index() == value.index()) found->second = std::move(value);
}

}
