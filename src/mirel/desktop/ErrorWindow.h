#pragma once
#include "mirel/app/Program.h"

namespace Mirel::Desktop {

// Shows in a window why the game can't start. Returns when the window is closed. Does nothing without a display.
void ShowError(ProgramOptions, const std::string& text);

}
