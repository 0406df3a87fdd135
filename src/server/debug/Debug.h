#pragma once

namespace Server {

class Registry;

// Registers the calls of the developer's tools. Only a development build has them.
void RegisterDebug(Registry&);

}
