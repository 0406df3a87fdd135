/*
 * Breaks a stored collection on purpose, by cutting the first characters off its file and writing
 * the rest back.
 */
#include "mirel/debug/DebugBootService.h"

#include "mirel/services/config/LocalGameConfig.h"

namespace Mirel::Debug {

void DebugBootService::BreakMigration() const { BreakDataMapper(DatabaseVersion::StoreName); }

void DebugBootService::BreakLocalGameConfig() const { BreakDataMapper(Config::LocalGameConfig::StoreName); }

void DebugBootService::BreakDataMapper(std::string_view storeName) const {
  constexpr std::size_t CharactersRemoved = 10;
  auto store = Documents().GetCollection(storeName);
  // Held to the end, so that reading and writing back stay together.
  auto lock = Documents().LockCollection(store.Name);
  Files folder(Documents().RootPath, Access::OwnerOnly);
  auto file = store.FileName.string();

  auto text = folder.ReadBytes(file);
  if (!text) throw std::runtime_error(fmt::format("{} can't be read.", storeName));
  // A file of 25 bytes keeps its last 15. With fewer than 10, substr throws std::out_of_range
  // before anything is written.
  if (!folder.WriteBytes(file, text->substr(CharactersRemoved)))
    throw std::runtime_error(fmt::format("{} can't be written.", storeName));
}

}
