/*
 * Declares the difficulty colours and the pill that wears them.
 */
#pragma once
#include "mirel/services/Mirel.h"
#include "pelto/ui/Builder.h"

namespace Pelto {
class DsColorComponent;
class DsImageSolid;
}
namespace Wire {
enum class CrosswordDifficulty;
}

namespace Mirel {

// Five levels share three colours: VeryEasy looks like Easy, and VeryHard like Hard.
enum class DifficultyColor { Unknown, VeryEasy, Easy, Medium, Hard, VeryHard };

namespace DifficultyStyle {
DsColorComponent DifficultyToColor(DifficultyColor);  // throws for Unknown
}

class DifficultyTextView : public Component {
public:
  static DifficultyTextView& Add(Builder& ui, const Words&);

  void ChangeColor(Wire::CrosswordDifficulty);  // throws for Unknown

private:
  // Set only by Add, so ChangeColor needs a view that was made there.
  Ref<TextController> textView_;
};

}
