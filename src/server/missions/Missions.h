#pragma once
#include "server/Deeds.h"

namespace Server {

class Registry;

void RegisterMissions(Registry&);

// Counts a deed for all missions that ask for it.
void AdvanceMissions(const Call&, const Player&, const Deed&);

}
