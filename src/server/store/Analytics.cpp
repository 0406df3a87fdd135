/*
 * Appends a player's events as lines of JSON to one file, and deletes that file on request.
 */
#include "server/store/Analytics.h"

#include "pelto/json/NodraConverter.h"

namespace Server {

namespace {

std::string FileOf(const Guid& player) { return player.ToString() + ".jsonl"; }

}

bool Analytics::Add(const Guid& player, const std::vector<Wire::AnalyticsEvent>& events) {
  if (MakeFolder(Folder.Root(), Access::OwnerOnly)) return false;
  std::ofstream file(Folder.FullPath(FileOf(player)), std::ios::app);
  for (const auto& event : events) file << NodraConverter().ToJsonString(event) << '\n';
  // Buffered text may fail to reach the file only now, so the result is taken after the flush.
  return bool(file.flush());
}

bool Analytics::Erase(const Guid& player) {
  // A player without a file counts as erased.
  return !Folder.Exists(FileOf(player)) || Folder.Delete(FileOf(player)).has_value();
}

}
