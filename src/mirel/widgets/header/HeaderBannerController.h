#pragma once
#include "mirel/services/values/BasePuzzle.h"
#include "pelto/ui/Builder.h"

namespace Mirel {

// Shows in the header which puzzle is played.
class HeaderBannerController : public Component {
public:
  void Init(PuzzleType, PuzzlePlayMode, DateTime date);

  Ref<DsImage> Icon;
  Ref<TextController> Title, Subtitle;
};

}
