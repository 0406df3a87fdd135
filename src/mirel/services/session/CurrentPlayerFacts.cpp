/*
 * Asks the service that owns a fact at the moment of the call, so nothing is kept here that could
 * become stale.
 */
#include "mirel/services/session/CurrentPlayerFacts.h"

#include "mirel/services/account/PlayerService.h"
#include "mirel/services/flame/FlameService.h"
#include "mirel/services/settings/SettingsService.h"

namespace Mirel {

bool CurrentPlayerFacts::HasPlayer() const { return GetService<Account::PlayerService>().HasPlayer(); }
const Account::Player& CurrentPlayerFacts::Player() const { return GetService<Account::PlayerService>().Player(); }
// False before the settings are loaded and while the configuration forbids dark mode, whatever the
// player chose.
bool CurrentPlayerFacts::DarkModeOn() const { return GetService<Settings::SettingsService>().DarkModeOn(); }
// Before the settings are loaded this is false too.
bool CurrentPlayerFacts::HighContrastOn() const { return GetService<Settings::SettingsService>().HighContrastOn(); }
int CurrentPlayerFacts::DaysWithoutFlame() const { return GetService<Flame::FlameService>().QuantidadeDiasApagada(); }

}
