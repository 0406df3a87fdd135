/*
 * Holds the nodes of one news card, which WhatIsNewCardTemplate sets while it builds the card;
 * Init then takes the message and a callback that receives an address.
 */
#pragma once
#include "mirel/widgets/controls/ButtonController.h"
#include "pelto/ui/Template.h"

namespace Wire {
struct NewsMessageModel;
}
namespace Pelto {
class DsImageSolid;
}
namespace Mirel::Images {
class LazyImageController;
}

namespace Mirel::News {

class WhatIsNewCardController : public Component {
public:
  void Init(const Wire::NewsMessageModel&, std::function<void(const std::string& url)> onAction);

  Ref<TextController> Title, TagText;
  Ref<DsImageSolid> Tag;
  Ref<ButtonController> ActionButton;
  Ref<Images::LazyImageController> Image;
};

extern const Template<WhatIsNewCardController> WhatIsNewCardTemplate;

}
