/*
 * Adds the experience tables and the two level endpoints to a registry.
 */
#pragma once

namespace Server {

class Registry;

void RegisterLevels(Registry&);

}
