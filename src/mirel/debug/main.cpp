// The development build: the game with the developer's tools, and a server that answers their calls.
#include "mirel/debug/DeveloperTools.h"
#include "mirel/desktop/Run.h"
#include "server/debug/Debug.h"

int main(int count, char** values) {
  return Mirel::Desktop::Run({values, std::size_t(count)},
                             {.Tools = Mirel::Debug::DeveloperTools(), .ServerCalls = Server::RegisterDebug});
}
