#pragma once

namespace Server {

class Registry;

void RegisterCoins(Registry&);

}
