#pragma once
#include <optional>
#include <string>
#include <string_view>

#include "server/Server.h"

namespace Server {

class Registry;

// Linking an account to a network, and unlinking it.
void RegisterSignIn(Registry&);

// Whose code it is that a network gave to the game; nothing if the code isn't good. No network can be asked from here:
// the game's stand-ins for them give codes such as "stub:google:anna". Anybody could make one up, so they are good
// only because the listener hears nobody but this machine's own programs.
std::optional<std::string> AccountBehind(std::string_view code, std::string_view network);

}
