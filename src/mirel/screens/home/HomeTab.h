/*
 * Provides the home page's entry for the tab bar.
 */
#pragma once
#include "mirel/widgets/tabs/Tab.h"

namespace Mirel::Home {

Tabs::Tab HomeTab();

}
