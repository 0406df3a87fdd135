#pragma once
#include "server/Deeds.h"

namespace Server {

class Registry;

void RegisterFeed(Registry&);

// Makes a post of a deed that is worth telling, if the player has a profile. There is no other way to make a post.
void PostDeed(const Call&, const Player&, const Deed&);

}
