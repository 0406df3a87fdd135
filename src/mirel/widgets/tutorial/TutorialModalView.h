#pragma once
#include "mirel/services/Mirel.h"
#include "pelto/ui/Builder.h"
#include "platform/motion/Motion.h"

namespace Pelto {
class DsImageSolid;
}
namespace Platform {
class CanvasGroup;
}

namespace Mirel::Tutorial {

// Grows in and shrinks away.
class TutorialModalVfx : public Component {
public:
  void Enter();
  void Exit(std::function<void()> callback);

private:
  Motion Change(float to);

  Motion tween_;
};

// A balloon with a few words, for tutorials that lie on the screen they explain.
class TutorialModalView : public Component {
public:
  enum class TutorialModalSize { Unknown, Small, Medium, Large };

  static TutorialModalView& Add(Builder& ui);

  void SetButtonEnabled(bool);  // makes room for a button below the text; a balloon without one is tinted
  void SetSize(TutorialModalSize);
  void Enter() { vfx_->Enter(); }
  void Exit(std::function<void()> callback) { vfx_->Exit(std::move(callback)); }

  Ref<TextController> Text;

private:
  Ref<DsImageSolid> background_;
  Ref<Node> textRect_;
  Ref<TutorialModalVfx> vfx_;
};

}
