#pragma once
#include "server/api/Call.h"
#include "server/store/Player.h"
#include "wire/config/Config.h"

namespace Server {

class Registry;

void RegisterConfig(Registry&);

// Returns the game's configuration for this player.
Wire::ConfigModel ConfigFor(const Call&, const Player&);

// These functions return the larger sections of the configuration.
Wire::GlobalConfigModel GlobalConfig(const Call&, const Player&);
Wire::PuzzleConfigModel PuzzleConfig(const Call&);
Wire::AdsConfigModel AdsConfig(const Call&);
Wire::NotificationConfigModel Reminders(const Call&);

}
