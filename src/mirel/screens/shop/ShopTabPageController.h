/*
 * Declares the tab form of the coins page, which leaves the contents to the shared container and
 * adds what a tab needs.
 */
#pragma once
#include "mirel/widgets/tabs/Tab.h"

namespace Mirel::Shop {

class ShopContainerController;

class ShopTabPageController : public Tabs::TabPage {
public:
  TabPageIdentifier Identifier() const override { return TabPageIdentifier::Shop; }

  Ref<ShopContainerController> Container;

protected:
  Task<> OnInit() override;
};

extern const Template<ShopTabPageController> ShopTabPageTemplate;

}
