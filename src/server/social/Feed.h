#pragma once
#include "server/Deeds.h"

namespace Server {

class Registry;

void RegisterFeed(Registry&);

// Makes a post if the deed is worth telling and the player has a profile. Posts are made in no other way.
void PostDeed(const Call&, const Player&, const Deed&);

}
