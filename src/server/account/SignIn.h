#pragma once
#include <optional>
#include <string>
#include <string_view>

#include "server/Server.h"

namespace Server {

class Registry;

void RegisterSignIn(Registry&);

// Returns the name that the code contains, or nothing if it isn't valid. The game's stand-ins give codes such as
// "stub:google:anna", which anybody could make up. They are accepted only because the server listens to nobody but
// programs on this machine.
std::optional<std::string> AccountBehind(std::string_view code, std::string_view network);

}
