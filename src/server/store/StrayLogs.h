#pragma once
#include <filesystem>

namespace Server {

// SQLite copies the log that lies beside a file into it, even if a killed game left that log and a copy of another day
// has since taken the place of its file. That would spoil the copy. So a file and its log bear the same mark, the
// `application_id`, and a log with another one is removed. So is a journal: one is written only while a file is made,
// when there is nothing to bring back yet.
void RemoveStrayLogs(const std::filesystem::path& database);

constexpr std::size_t MarkPlace = 68;  // where the four bytes of the mark are in the file

}
