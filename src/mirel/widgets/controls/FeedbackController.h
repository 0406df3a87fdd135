#pragma once
#include "mirel/services/Mirel.h"
#include "pelto/ui/Builder.h"
#include "platform/motion/Motion.h"

namespace Mirel {

enum class FeedbackViewColor { Red = 1, Green = 2 };

// Shows a short message about what the player has just done. A new one replaces it, and a press hides it.
class FeedbackController : public Component {
public:
  // The message appears at this point of the node, in front of everything that was added before.
  static FeedbackController& Add(Builder& ui, Anchors = {}, Vec2 offset = {});

  void ShowFeedback(const Words&, FeedbackViewColor);  // shows the message until it is hidden
  void ShowFeedback(const Words&, float seconds, FeedbackViewColor);
  void ForceHide();

private:
  Ref<Node> bubble_;
  Ref<DsImage> icon_;
  Ref<TextController> text_;
  Motion entry_, timeout_;
};

}
