#pragma once

namespace Server {

class Registry;

// Registers the calls for spending and collecting coins and for free coins. Each answers with the whole wallet.
void RegisterCoins(Registry&);

}
