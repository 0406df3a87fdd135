/*
 * Declares `ConfigFor`, which gives the complete configuration with the overrides applied, and the
 * functions that build single sections of it.
 */
#pragma once
#include "server/api/Call.h"
#include "server/store/Player.h"
#include "wire/config/Config.h"

namespace Server {

class Registry;

void RegisterConfig(Registry&);

Wire::ConfigModel ConfigFor(const Call&, const Player&);

Wire::GlobalConfigModel GlobalConfig(const Call&, const Player&);
Wire::PuzzleConfigModel PuzzleConfig(const Call&);
Wire::AdsConfigModel AdsConfig(const Call&);
Wire::NotificationConfigModel Reminders(const Call&);

}
