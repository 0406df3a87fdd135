#pragma once

namespace Server {

class Registry;

// The codes of "promo-codes.txt". Each starts a seasonal mission, once for each player.
void RegisterPromoCodes(Registry&);

}
