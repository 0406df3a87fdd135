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

class TutorialModalVfx : public Component {
public:
  void Enter();
  void Exit(std::function<void()> callback);

private:
  Motion Change(float to);

  Motion tween_;
};

// A balloon for tutorials that explain the screen behind them.
class TutorialModalView : public Component {
public:
  enum class TutorialModalSize { Unknown, Small, Medium, Large };

  static TutorialModalView& Add(Builder& ui);

  // Makes room for a button below the text. Without one the balloon has another colour.
  void SetButtonEnabled(bool);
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
