#pragma once
#include "pelto/database/Database.h"

namespace Pelto {

// Stores all documents of the player who leaves in a folder of their own, and restores those of the player who comes.
// If this fails, nothing has changed.
[[nodiscard]] std::expected<void, StoreError> ChangePlayer(Database&, const Guid& leaving, const Guid& coming);

}
