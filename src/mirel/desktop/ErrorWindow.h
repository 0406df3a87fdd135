#pragma once
#include "mirel/app/Program.h"

namespace Mirel::Desktop {

// Says in a window why the game can't start, and returns when it is closed. Does nothing without a display.
void ShowError(ProgramOptions, const std::string& text);

}
