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

enum class DifficultyColor { Unknown, VeryEasy, Easy, Medium, Hard, VeryHard };

namespace DifficultyStyle {
DsColorComponent DifficultyToColor(DifficultyColor);  // throws an exception for Unknown
}

// A pill with the difficulty of a crossword.
class DifficultyTextView : public Component {
public:
  static DifficultyTextView& Add(Builder& ui, const Words&);

  void ChangeColor(Wire::CrosswordDifficulty);  // throws an exception for Unknown

private:
  Ref<TextController> textView_;
};

}
