#pragma once
#include <string>
#include <vector>

#include "drive/Drive.h"

namespace Drive {

// The active texts that are cut off, torn in the middle of a word, or larger than their label or the box that it lies
// on. A line each, with the label's path and its text.
std::vector<std::string> UnfitTexts();
void FailUnlessTextsFit();

}
