#pragma once
#include "pelto/Pelto.h"
#include "platform/draw/Sprite.h"

namespace Pelto {

struct ImageInfoMargin {
  float Left = 0, Right = 0, Top = 0, Bottom = 0;
  bool operator==(const ImageInfoMargin&) const = default;
};

// The game's own pictures contain no margins. Those of icons are in their presets.
class ImageMetadataReader {
public:
  static ImageInfoMargin GetMetaDataOnImage(const Sprite&) { return {}; }
};

}
