#pragma once
#include "platform/draw/Material.h"
#include "platform/draw/gpu/Atlas.h"
#include "platform/geometry/Geometry.h"

namespace Platform {

// Quads are boxes, letters and pictures only. RichQuads can be any kind of `Drawn`.
enum class Feed { Quads, RichQuads, Triangles };

class Program {
public:
  // If the graphics card refuses the effect, that is logged and shapes are drawn as without a material.
  Program(Feed, const Shader* effect);
  ~Program();
  Program(const Program&) = delete;
  Program& operator=(const Program&) = delete;

  void Use(Vec2 target, const Material*, Atlas&) const;
  int Find(const char* uniform) const;

private:
  unsigned id_ = 0;
};

}
