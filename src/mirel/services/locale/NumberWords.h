#pragma once
#include <string>

#include "mirel/services/Mirel.h"

namespace Mirel {

// Numbers as the player writes them.
std::string NumberWords(int);                // "12,345", "12.345", "12 345"
std::string PercentWords(int);               // "42%", "42 %", "%42"
std::string XpWords(int reached, int goal);  // "180 / 1,500 XP"

// "Best: 12", in French "Record : 12".
std::string Labeled(const std::string& label, const std::string& number);

}
