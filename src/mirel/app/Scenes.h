/*
 * Declares the one call that defines the game's scenes ahead of the first load.
 */
#pragma once

namespace Mirel {

void RegisterAllScenes();

}
