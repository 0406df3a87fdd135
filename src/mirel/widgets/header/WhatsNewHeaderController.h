/*
 * Declares the controller of the news button, which needs Button and ExclamationTag to be set
 * before Init.
 */
#pragma once
#include "mirel/widgets/controls/ButtonController.h"

namespace Mirel {

class IGenericSceneManager;

class WhatsNewHeaderController : public Component {
public:
  void Init(IGenericSceneManager&);

  Ref<ButtonController> Button;
  Ref<Node> ExclamationTag;

private:
  Task<> ShowTagIfUnread();
  Task<> OpenNews();

  Ref<IGenericSceneManager> screen_;
};

}
