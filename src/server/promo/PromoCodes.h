#pragma once

namespace Server {

class Registry;

// Registers the calls for the codes in "promo-codes.txt". Each code starts a seasonal mission, once for each player.
void RegisterPromoCodes(Registry&);

}
