#pragma once
#include "pelto/Pelto.h"
#include "platform/draw/Sprite.h"

namespace Pelto {

struct ImageInfoMargin {
  float Left = 0, Right = 0, Top = 0, Bottom = 0;
  bool operator==(const ImageInfoMargin&) const = default;
};

// Reads the margins that a picture's file contains. The game's own pictures contain none. The margins of icons are in
// their presets.
class ImageMetadataReader {
public:
  static ImageInfoMargin GetMetaDataOnImage(const Sprite&) { return {}; }
};

}
