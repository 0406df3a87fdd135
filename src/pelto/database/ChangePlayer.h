#pragma once
#include "pelto/database/Database.h"

namespace Pelto {

// Keeps all documents for the player who leaves, in a folder beside them, and goes on with those that were kept for the
// one who comes. If the disk fails, nothing has changed.
[[nodiscard]] std::expected<void, StoreError> ChangePlayer(Database&, const Guid& leaving, const Guid& coming);

}
