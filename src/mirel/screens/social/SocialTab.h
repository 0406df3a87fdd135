#pragma once
#include "mirel/widgets/tabs/Tab.h"

namespace Mirel::Social {

// The configuration decides which of these two tabs the game has. It may have neither.
Tabs::Tab SocialTab();
Tabs::Tab ProfileOnlyTab();

}
