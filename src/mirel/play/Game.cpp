#include "mirel/play/Game.h"
