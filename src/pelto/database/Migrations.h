#pragma once
#include "pelto/database/Database.h"

namespace Pelto {

// The steps that lead from the oldest layout of the stored documents to today's, version 34. Each can be repeated: the
// program may end after the documents were written and before the version was.
std::span<const DatabaseMigration> AllMigrations();

}
