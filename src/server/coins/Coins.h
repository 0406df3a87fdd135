#pragma once

namespace Server {

class Registry;

// Spending, collecting and free coins. Each call answers with the whole wallet.
void RegisterCoins(Registry&);

}
