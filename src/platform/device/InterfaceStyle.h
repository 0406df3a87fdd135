#pragma once

namespace Platform {

enum class UserInterfaceStyle { Unknown = 0, Light = 1, Dark = 2 };

// Returns whether the desktop is set to light or dark. Each call asks the desktop again.
UserInterfaceStyle GetUserInterfaceStyle();

}
