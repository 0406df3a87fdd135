#pragma once
#include "mirel/services/Mirel.h"
#include "pelto/ui/Builder.h"

namespace Mirel {

enum class IconStyleType { Unknown, Settings, Back, Share, Close, Hint, Next };

class IconView : public Component {
public:
  static IconView& Add(Builder& ui, float size);

  void SetStyle(IconStyleType);  // Unknown changes nothing
};

}
