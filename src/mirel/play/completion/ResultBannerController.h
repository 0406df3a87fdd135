#pragma once
#include "mirel/services/Mirel.h"
#include "pelto/ui/Builder.h"

namespace Platform {
class ParticleSystem;
}

namespace Mirel {
struct BasePuzzle;
}

namespace Mirel::Play {

// Shows which puzzle it was, and whether it was won.
class ResultBannerController : public Component {
public:
  // The confetti flies in `sky`, which the column's window doesn't cut off.
  static ResultBannerController& Add(Builder& column, Builder& sky);

  void Init(const BasePuzzle&, bool victory);
  void Celebrate();

private:
  void AddConfetti(Builder& sky, std::string_view color);

  Ref<Node> patch_, tag_;
  Ref<DsImage> icon_;
  Ref<TextController> resultText_, puzzleText_, tagText_;
  std::vector<Ref<ParticleSystem>> confetti_;
};

}
