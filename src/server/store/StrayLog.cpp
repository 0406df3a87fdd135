/*
 * Compares the mark in a database's first page with the one in the log beside it, and deletes the
 * log if they differ. When either can't be determined, the log stays.
 */
#include "server/store/StrayLog.h"

#include "platform/files/AtomicFile.h"
#include "platform/log/Log.h"
#include "server/Server.h"

namespace Server {

namespace {

constexpr std::string_view FirstBytes("SQLite format 3\0", 16);
constexpr std::size_t MarkPlace = 68;  // in the first page

std::uint32_t NumberAt(std::string_view bytes, std::size_t place) {
  std::uint32_t number = 0;
  // The highest byte comes first: 0, 0, 16, 0 gives 4096. The unsigned type keeps bytes above 127
  // from turning negative.
  for (unsigned char byte : bytes.substr(place, 4)) number = number << 8 | byte;
  return number;
}

// A log is a row of changed pages. What follows its last one is of an earlier log, and has another salt.
std::optional<std::uint32_t> MarkOfLog(std::string_view log) {
  constexpr std::size_t LogHeader = 32, PageHeader = 24, SaltLength = 8;
  if (log.size() < LogHeader) return {};

  auto pageSize = NumberAt(log, 8);
  auto salt = log.substr(16, SaltLength);
  // With pages of 4096 bytes, entries begin at 32, 4152 and 8272. One that is cut off at the end
  // is ignored.
  for (auto at = LogHeader; at + PageHeader + pageSize <= log.size(); at += PageHeader + pageSize) {
    if (log.substr(at + 8, SaltLength) != salt) break;
    // Only page 1 holds the mark, so a log without that page has none.
    if (NumberAt(log, at) == 1) return NumberAt(log, at + PageHeader + MarkPlace);
  }
  return {};
}

}

void RemoveStrayLog(const std::filesystem::path& database) {
  std::filesystem::path file = database.string() + "-wal";
  auto log = ReadWholeFile(file);
  if (!log) return;

  std::string start(100, '\0');
  std::ifstream(database, std::ios::binary).read(start.data(), std::ssize(start));
  auto mark = MarkOfLog(*log);
  if (!start.starts_with(FirstBytes) || !mark || *mark == NumberAt(start, MarkPlace)) return;

  std::filesystem::remove(file);
  Log::Warning("{} was put in the place of another file, whose log is removed.", database.string());
}

}
