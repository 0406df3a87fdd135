#pragma once
#include "mirel/widgets/tabs/Tab.h"

namespace Mirel::Social {

// The configuration offers one of the two, or neither.
Tabs::Tab SocialTab();
Tabs::Tab ProfileOnlyTab();

}
