#include "platform/draw/Surface.h"

#include "platform/draw/gpu/Artwork.h"

namespace Platform {

Surface::Surface(int width, int height) { Resize(width, height); }

void Surface::Resize(int width, int height) {
  target_ = std::make_shared<Texture>(std::max(1, width), std::max(1, height));
}

int Surface::Width() const { return target_->Width; }
int Surface::Height() const { return target_->Height; }
Pixels Surface::Read() const { return target_->Read(); }

Sprite::Ref Surface::AsSprite(std::string name) const {
  Vec2 size{float(Width()), float(Height())};
  return std::make_shared<Sprite>(std::move(name), size, std::make_shared<DrawnArt>(target_));
}

}
