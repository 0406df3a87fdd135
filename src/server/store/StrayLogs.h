#pragma once
#include <filesystem>

namespace Server {

// SQLite plays into a file whatever lies beside it as its log: also what a killed game left there before a copy of
// another day took the place of its file. That would spoil the copy. So a file and the log of its changes bear the same
// mark, its `application_id`: a log with another one is removed. A journal is written only while a file is made, when
// there is nothing to bring back yet, and is removed too.
void RemoveStrayLogs(const std::filesystem::path& database);

}
