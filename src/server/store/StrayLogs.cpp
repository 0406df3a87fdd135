/*
 * Clears away what an earlier file left beside a database, before SQLite can apply it. The first
 * 100 bytes of the file tell its mode and its mark, which decide about the journal and the log
 * separately.
 */
#include "server/store/StrayLogs.h"

#include "platform/files/AtomicFile.h"
#include "platform/log/Log.h"
#include "server/Server.h"

namespace Server {

namespace {

constexpr std::string_view FirstBytes("SQLite format 3\0", 16);
constexpr std::size_t ModePlace = 18;  // in the first page
constexpr char WithLog = 2;

std::uint32_t NumberAt(std::string_view bytes, std::size_t place) {
  std::uint32_t number = 0;
  for (unsigned char byte : bytes.substr(place, 4)) number = number << 8 | byte;
  return number;
}

// A log is a row of changed pages. What follows its last one is of an earlier log, and has another salt.
bool HasOnlyOtherMarks(std::string_view log, std::uint32_t mark) {
  constexpr std::size_t LogHeader = 32, PageHeader = 24, SaltLength = 8;
  if (log.size() < LogHeader) return false;

  bool hasOther = false;
  auto pageSize = NumberAt(log, 8);
  auto salt = log.substr(16, SaltLength);
  for (auto at = LogHeader; at + PageHeader + pageSize <= log.size(); at += PageHeader + pageSize) {
    if (log.substr(at + 8, SaltLength) != salt) break;
    if (NumberAt(log, at) != 1) continue;
    // A single page with the file's own mark is enough to keep the log.
    if (NumberAt(log, at + PageHeader + MarkPlace) == mark) return false;
    hasOther = true;
  }
  // Still false if no copy of page 1 was found: without a mark, nothing shows that the log is
  // foreign.
  return hasOther;
}

}

void RemoveStrayLogs(const std::filesystem::path& database) {
  auto remove = [&](const char* ending) {
    // False means that there was no such file, so nothing is logged.
    if (!std::filesystem::remove(database.string() + ending)) return;
    Log::Warning("{}{} belonged to an earlier file and is removed.", database.string(), ending);
  };
  std::string start(100, '\0');
  std::ifstream(database, std::ios::binary).read(start.data(), std::ssize(start));
  // Throws if the database doesn't exist, so the caller must have created it.
  bool isNew = std::filesystem::is_empty(database);
  bool hasLog = start.starts_with(FirstBytes) && start[ModePlace] == WithLog;
  // A file that has content but isn't in log mode keeps its journal, which may hold the pages
  // needed to undo its own broken transaction.
  if (isNew || hasLog) remove("-journal");

  auto log = ReadWholeFile(database.string() + "-wal");
  if (hasLog && log && HasOnlyOtherMarks(*log, NumberAt(start, MarkPlace))) remove("-wal");
}

}
