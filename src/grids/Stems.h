#pragma once
#include "grids/Grids.h"
#include "server/content/ClueBank.h"

namespace Grids {

// The forms of a word have the same stem, such as "hotel" and "hotels". "clues/forms.txt" lists the irregular ones.
std::vector<std::string> StemsOf(const ClueBank&, const std::filesystem::path& languageFolder);

}
