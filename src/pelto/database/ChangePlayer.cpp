#include "pelto/database/ChangePlayer.h"

#include "platform/files/Files.h"

namespace Pelto {

namespace {

using Result = std::expected<void, StoreError>;

std::vector<std::string> FileNames(const std::filesystem::path& folder) {
  std::vector<std::string> names;
  std::error_code missing;
  for (const auto& entry : std::filesystem::directory_iterator(folder, missing))
    if (entry.is_regular_file() && !AtomicFile::IsUnfinished(entry)) names.push_back(entry.path().filename());
  return names;
}

Result CopyTo(const std::filesystem::path& folder, const Database& database) {
  std::error_code none;
  std::filesystem::remove_all(folder, none);
  Files copies(folder, Access::OwnerOnly);
  for (const auto& name : FileNames(database.RootPath)) {
    auto lock = database.LockCollection(name);
    auto text = ReadWholeFile(database.RootPath / name);
    auto copied = text ? copies.WriteBytes(name, *text) : std::unexpected(text.error());
    if (!copied) return std::unexpected(StoreError(name, copied.error()));
  }
  return {};
}

// Moves all files of the folder into the database. If that fails, the files that were moved already go back.
Result MoveIn(const std::filesystem::path& folder, const Database& database) {
  std::vector<std::string> moved;
  std::error_code error, none;
  for (const auto& name : FileNames(folder)) {
    auto lock = database.LockCollection(name);
    std::filesystem::rename(folder / name, database.RootPath / name, error);
    if (error) {
      for (const auto& earlier : moved) std::filesystem::rename(database.RootPath / earlier, folder / earlier, none);
      return std::unexpected(StoreError(name, error));
    }
    moved.push_back(name);
  }
  std::filesystem::remove(folder, none);
  return {};
}

}

// The copy is complete before anything is deleted. If a later step fails, the copy is moved back into the database.
Result ChangePlayer(Database& database, const Guid& leaving, const Guid& coming) {
  if (auto written = database.WriteUnsaved(); !written) return written;

  auto copies = database.RootPath / leaving.ToString();
  auto changed = CopyTo(copies, database);
  if (changed) changed = database.ClearData();
  if (changed) changed = MoveIn(database.RootPath / coming.ToString(), database);
  if (!changed) (void)MoveIn(copies, database);
  return changed;
}

}
