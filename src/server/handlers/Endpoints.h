#pragma once
#include "server/api/Endpoint.h"

namespace Server {

// All calls stand in one table. A new one is a function in the file of its subject and a line there.
const Endpoint* FindEndpoint(std::string_view path);  // nothing when there is none

}
