#pragma once
#include "mirel/widgets/controls/ButtonController.h"

namespace Mirel {

class IGenericSceneManager;

// The header's button that opens the news. It wears a mark while there are some that the player hasn't read.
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
