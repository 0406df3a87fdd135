#pragma once
#include <string>

#include "mirel/services/Mirel.h"

namespace Mirel {

std::string NumberWords(int);                // "12,345", "12.345", "12 345"
std::string PercentWords(int);               // "42%", "42 %", "%42"
std::string XpWords(int reached, int goal);  // "180 / 1,500 XP"

// Returns "Best: 12", for example, or in French "Record : 12".
std::string Labeled(const std::string& label, const std::string& number);

}
