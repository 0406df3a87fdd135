#pragma once
#include <memory>

#include "platform/draw/Pixels.h"
#include "platform/draw/Sprite.h"

namespace Platform {

class Texture;

class Surface {
public:
  Surface(int width, int height);

  // Empties the surface. Sprites that were made before keep the old picture.
  void Resize(int width, int height);

  int Width() const;
  int Height() const;
  Pixels Read() const;
  Sprite::Ref AsSprite(std::string name) const;

private:
  friend class Painter;
  std::shared_ptr<Texture> target_;
};

}
