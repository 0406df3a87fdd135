#pragma once

namespace Platform {

enum class UserInterfaceStyle { Unknown = 0, Light = 1, Dark = 2 };

// What the person has chosen for all programs of the desktop, asked anew each time.
UserInterfaceStyle GetUserInterfaceStyle();

}
