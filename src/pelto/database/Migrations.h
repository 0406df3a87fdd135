#pragma once
#include "pelto/database/Database.h"

namespace Pelto {

// The steps from the oldest layout of the stored documents to the present one, version 34. Each step can be repeated,
// because the program may end after a step has written the documents but before the version is stored.
std::span<const DatabaseMigration> AllMigrations();

}
