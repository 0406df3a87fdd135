#pragma once
#include <string>

namespace Drive {

// What a game and its server take, the window left out. Right only in a process that has loaded nothing before.
double MegabytesAboveBareWindow(const std::string& game);

}
