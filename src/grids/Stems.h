#pragma once
#include "grids/Grids.h"
#include "server/content/ClueBank.h"

namespace Grids {

// The stem of each word of the bank. The forms of one word share it, such as "hotel" and "hotels".
std::vector<std::string> StemsOf(const ClueBank&, const std::string& language);

}
