/*
 * Declares the news dialog, in which List and NoNews are alternatives: Init shows exactly one of
 * them, and the cards go below CardsParent, where DidShow looks for pictures.
 */
#pragma once
#include "mirel/widgets/dialogs/BaseLegacyModal.h"
#include "wire/Content.h"

namespace Mirel::News {

class WhatIsNewModalController : public Dialogs::BaseLegacyModal {
public:
  void Init(const std::vector<Wire::NewsMessageModel>&);
  void DidShow() override;

  Ref<ButtonController> CloseButton;
  Ref<Node> List, CardsParent, NoNews;

private:
  void Follow(const Wire::NewsMessageModel&, const std::string& url);
};

extern const Template<WhatIsNewModalController> WhatIsNewModalTemplate;

}

namespace Mirel::Dialogs {

LegacyModalSceneData WhatIsNewModal(std::vector<Wire::NewsMessageModel>);

}
