#pragma once
#include <optional>
#include <string>
#include <string_view>

#include "server/Server.h"

namespace Server {

// Whose code it is that a network gave to the game; nothing if the code isn't good. No network can be asked from here:
// the game's stand-ins for them give codes such as "stub:google:anna".
std::optional<std::string> AccountBehind(std::string_view code, std::string_view network);

}
