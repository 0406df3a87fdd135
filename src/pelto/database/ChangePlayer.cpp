#include "pelto/database/ChangePlayer.h"

#include "pelto/database/Unsaved.h"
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
    auto unsaved = UnsavedText(database.RootPath / name);
    auto text = unsaved ? *unsaved : ReadWholeFile(database.RootPath / name);
    auto copied = text ? copies.WriteBytes(name, *text) : std::unexpected(text.error());
    if (!copied) return std::unexpected(StoreError(name, copied.error()));
  }
  return {};
}

Result MoveFrom(const std::filesystem::path& folder, const Database& database) {
  std::error_code error;
  for (const auto& name : FileNames(folder)) {
    auto lock = database.LockCollection(name);
    std::filesystem::rename(folder / name, database.RootPath / name, error);
    if (error) return std::unexpected(StoreError(name, error));
  }
  std::filesystem::remove(folder, error);
  return {};
}

}

// The copy is complete before anything is deleted.
Result ChangePlayer(Database& database, const Guid& leaving, const Guid& coming) {
  if (database.WasReplaced()) return std::unexpected(StoreError(database.RootPath.string(), FolderWasReplaced));

  auto copies = database.RootPath / leaving.ToString();
  if (auto kept = CopyTo(copies, database); !kept) {
    std::error_code none;
    std::filesystem::remove_all(copies, none);
    return kept;
  }
  if (auto cleared = database.ClearData(); !cleared) return cleared;
  return MoveFrom(database.RootPath / coming.ToString(), database);
}

}
