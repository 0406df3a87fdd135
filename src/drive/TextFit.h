#pragma once
#include <string>
#include <vector>

#include "drive/Drive.h"

namespace Drive {

// Finds active texts that are cut off, broken inside a word, or larger than their label or the box on which they lie.
std::vector<std::string> UnfitTexts();
void FailUnlessTextsFit();

}
