#pragma once
#include "mirel/play/Game.h"

namespace Mirel::Hashtag {

Play::Game HashtagGame();

}
