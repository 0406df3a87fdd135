/*
 * Lists the screens for analytics and makes the enum visible in Mirel too.
 */
#pragma once

namespace Mirel::Analytics {

enum class OriginScreen { GamePlay, Home, Stats, Shop, Complete, Settings };

}

namespace Mirel {
using Analytics::OriginScreen;
}
