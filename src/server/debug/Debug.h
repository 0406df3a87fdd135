#pragma once

namespace Server {

class Registry;

// Only a development build has these calls.
void RegisterDebug(Registry&);

}
