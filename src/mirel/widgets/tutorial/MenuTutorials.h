#pragma once
#include "mirel/widgets/tutorial/TutorialData.h"

namespace Mirel::Tutorial {

enum class MenuTutorialType { Unknown, Daily, Flame, Badges, Feed };

// Throws an exception for Unknown.
TutorialData GetMenuTutorialData(MenuTutorialType);

}
