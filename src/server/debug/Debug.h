#pragma once

namespace Server {

class Registry;

// The calls of the developer's tools. Only a development build registers them.
void RegisterDebug(Registry&);

}
