#pragma once
#include "pelto/database/Database.h"

namespace Pelto {

// Stores the leaving player's documents, and restores the coming player's. If this fails, nothing has changed.
[[nodiscard]] std::expected<void, StoreError> ChangePlayer(Database&, const Guid& leaving, const Guid& coming);

}
