/*
 * Declares one registration function, for which a forward declaration of the registry is enough.
 */
#pragma once

namespace Server {

class Registry;

void RegisterAnalytics(Registry&);

}
