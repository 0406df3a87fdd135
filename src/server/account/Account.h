/*
 * Declares one registration function. The registry is passed by reference, so a forward
 * declaration is enough.
 */
#pragma once

namespace Server {

class Registry;

void RegisterAccount(Registry&);

}
