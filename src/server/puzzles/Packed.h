#pragma once
#include "pelto/json/Json.h"
#include "server/Server.h"

namespace Server {

// Puzzles and plays are compressed, because a year of them takes much room. Older rows have plain JSON.
std::string Pack(const Json&);
Json Unpack(const std::string&);

}
