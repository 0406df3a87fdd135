#pragma once
#include "pelto/database/Database.h"

namespace Pelto {

// The steps to the present layout, version 34. Each can be repeated, because the program may end in the middle of it.
std::span<const DatabaseMigration> AllMigrations();

}
