/*
 * Declares the shop's tab and the call that registers its scene.
 */
#pragma once
#include "mirel/widgets/tabs/Tab.h"

namespace Mirel::Shop {

Tabs::Tab ShopTab();
void RegisterScenes();

}
