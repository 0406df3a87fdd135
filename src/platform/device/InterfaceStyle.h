#pragma once

namespace Platform {

enum class UserInterfaceStyle { Unknown = 0, Light = 1, Dark = 2 };

// Each call asks the desktop again.
UserInterfaceStyle GetUserInterfaceStyle();

}
