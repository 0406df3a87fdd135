/*
 * Lets other code add the missions tab without including its pages.
 */
#pragma once
#include "mirel/widgets/tabs/Tab.h"

namespace Mirel::Missions {

Tabs::Tab MissionsTab();

}
