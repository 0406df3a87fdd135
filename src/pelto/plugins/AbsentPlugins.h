#pragma once
#include "pelto/service/PluginManagers.h"

namespace Pelto {

// What phones have and this device hasn't. Services ask whether it is supported, and do without it.
struct AbsentPlugin : IPluginManager {
  bool Supported() const final { return false; }
};

struct PlayGamesManager : AbsentPlugin {};    // the device's game centre
struct AppleSignInManager : AbsentPlugin {};  // signs in with the account of the device's maker

}
