#pragma once
#include "mirel/widgets/controls/ButtonController.h"

namespace Mirel {

class IGenericSceneManager;

// The button in the header that opens the news. It has a mark while there are unread news.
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
