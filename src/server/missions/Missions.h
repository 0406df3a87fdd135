/*
 * Registers the mission endpoints and turns players' deeds into progress.
 */
#pragma once
#include "server/Deeds.h"

namespace Server {

class Registry;

void RegisterMissions(Registry&);

void AdvanceMissions(const Call&, const Player&, const Deed&);

}
