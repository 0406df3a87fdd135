#pragma once
#include <filesystem>

namespace Server {

// SQLite plays into a file whatever log lies beside it: also the one that a killed game left there before a copy of
// another day took the place of its file. That would spoil the copy. So a file and the log of its changes bear the same
// mark, its `application_id`: a log with another one is removed.
void RemoveStrayLog(const std::filesystem::path& database);

}
