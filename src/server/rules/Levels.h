#pragma once
#include "server/Server.h"
#include "wire/Level.h"

namespace Server {

// The level that all the XP of a player makes. Each one takes longer than the one before, up to a point.
Wire::PlayerLevelModel LevelOf(int totalXp);

}
