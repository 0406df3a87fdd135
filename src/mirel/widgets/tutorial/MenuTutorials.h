#pragma once
#include "mirel/widgets/tutorial/TutorialData.h"

namespace Mirel::Tutorial {

enum class MenuTutorialType { Unknown, Daily, Flame, Badges, Feed };

// Returns a tutorial that belongs to no game. Throws an exception for Unknown.
TutorialData GetMenuTutorialData(MenuTutorialType);

}
