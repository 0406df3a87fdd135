#pragma once
#include <memory>

#include "platform/draw/Pixels.h"

namespace Platform {

class Texture {
public:
  Texture(int width, int height, int layers = 1);
  ~Texture();
  Texture(const Texture&) = delete;
  Texture& operator=(const Texture&) = delete;

  bool Alive() const { return !context_.expired(); }
  void Write(const Pixels&, int x = 0, int y = 0, int layer = 0);
  Pixels Read(int layer = 0) const;
  void Deepen(int layers);  // adds layers and keeps the existing ones

  static int LargestSide();

  const int Width, Height;
  int Layers;
  unsigned Id = 0;

private:
  void Create();

  std::weak_ptr<void> context_;  // once it has expired, nothing needs to be freed
};

}
