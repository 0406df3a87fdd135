#pragma once
#include "mirel/widgets/tutorial/TutorialData.h"

namespace Mirel::Tutorial {

enum class MenuTutorialType { Unknown, Daily, Flame, Badges, Feed };

// The tutorials that belong to no game. Unknown is an error.
TutorialData GetMenuTutorialData(MenuTutorialType);

}
