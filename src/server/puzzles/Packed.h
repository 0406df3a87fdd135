#pragma once
#include "pelto/json/Json.h"
#include "server/Server.h"

namespace Server {

// Puzzles and plays as their tables keep them: compressed, as a year of them fills the disk otherwise. Older rows hold
// plain JSON.
std::string Pack(const Json&);
Json Unpack(const std::string&);

}
