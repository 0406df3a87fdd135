#pragma once
#include "pelto/api/UriCode.h"

// Calls for developers, who can give things to a player with them. Only the server of a development build answers them.
namespace Wire::DebugApiEndpoint {

inline constexpr Pelto::UriCode GrantCoins{"debug/grantcoins", 1000};
inline constexpr Pelto::UriCode GrantXp{"debug/grantxp", 1000};
inline constexpr Pelto::UriCode ForceSetToCollect{"achievement/forcesetpendingclaim", 1076};

}
