#pragma once
#include "mirel/services/Mirel.h"
#include "pelto/ui/Builder.h"
#include "platform/motion/Motion.h"

namespace Mirel {

enum class FeedbackViewColor { Red = 1, Green = 2 };

// The toast: a short remark on what the player just did. A new one replaces the one that is shown; a tap hides it.
class FeedbackController : public Component {
public:
  // For templates. It lies above what was built before it, at a point of this node.
  static FeedbackController& Add(Builder& ui, Anchors = {}, Vec2 offset = {});

  void ShowFeedback(const Words&, FeedbackViewColor);  // until it is hidden
  void ShowFeedback(const Words&, float seconds, FeedbackViewColor);
  void ForceHide();

private:
  Ref<Node> bubble_;
  Ref<DsImage> icon_;
  Ref<TextController> text_;
  Motion entry_, timeout_;
};

}
