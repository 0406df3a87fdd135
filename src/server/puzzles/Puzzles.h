/*
 * Declares the function that adds the puzzle tables and endpoints to a Registry.
 */
#pragma once

namespace Server {

class Registry;

void RegisterPuzzles(Registry&);

}
