#pragma once
#include "pelto/api/UriCode.h"

// Only the server of a development build answers these calls.
namespace Wire::DebugApiEndpoint {

inline constexpr Pelto::UriCode GrantCoins{"debug/grantcoins", 1000};
inline constexpr Pelto::UriCode GrantXp{"debug/grantxp", 1000};
inline constexpr Pelto::UriCode ForceSetToCollect{"achievement/forcesetpendingclaim", 1076};

}
