#pragma once

namespace Mirel::Analytics {

// The screen from which the player opened something.
enum class OriginScreen { GamePlay, Home, Stats, Shop, Complete, Settings };

}

namespace Mirel {
using Analytics::OriginScreen;
}
