#pragma once
#include "pelto/Pelto.h"
#include "platform/draw/Sprite.h"

namespace Pelto {

struct ImageInfoMargin {
  float Left = 0, Right = 0, Top = 0, Bottom = 0;
  bool operator==(const ImageInfoMargin&) const = default;
};

// The margins that a picture's file states about itself. Those of the game state none; presets have the margins of
// icons.
class ImageMetadataReader {
public:
  static ImageInfoMargin GetMetaDataOnImage(const Sprite&) { return {}; }
};

}
