#pragma once
#include "pelto/json/Json.h"
#include "server/Server.h"

namespace Server {

// Puzzles and plays are compressed before they are stored, because a year of them would otherwise take too much room on
// the disk. Older rows have plain JSON.
std::string Pack(const Json&);
Json Unpack(const std::string&);

}
