/*
 * Opens the folder of stores, hands out their locks, runs the migrations and deletes the data. A
 * store operation takes the store's own mutex first and then the folder lock, which threads share
 * through folder_. Migrate holds the folder lock from its first step to its last, and the steps
 * lock their stores under it.
 */
#include "pelto/database/Database.h"

#include "pelto/database/Unsaved.h"
#include "platform/data/Digest.h"
#include "platform/files/AtomicFile.h"

namespace Pelto {

Database::Database(std::filesystem::path root, bool ofuscar) : RootPath(std::move(root)), Ofuscar(ofuscar) {
  if (RootPath.empty()) throw std::invalid_argument("RootPath invalido");
  // The player's folder must exist. If it was moved away, no new one is made.
  auto data = RootPath.parent_path().parent_path();
  if (auto error = MakeFolder(RootPath, Access::OwnerOnly, data)) throw StoreError(RootPath.string(), error);

  std::error_code ignored;
  // Older versions gave access to everybody.
  std::filesystem::permissions(RootPath, std::filesystem::perms::owner_all, ignored);
  auto alone = LockFolder();  // nobody else writes now, so unfinished files come from a crash
  for (const auto& file : std::filesystem::directory_iterator(RootPath))
    if (AtomicFile::IsUnfinished(file)) std::filesystem::remove(file, ignored);
}

// Equal names give equal results, so a store is found again only while Ofuscar stays the same for
// a folder.
std::string Database::CollectionName(std::string_view storeName) const {
  return Ofuscar ? Md5(storeName) : std::string(storeName);
}

StoreLock Database::LockCollection(const std::string& name) const {
  std::unique_lock list(guard_);
  auto& lock = locks_[name];
  // LockFolder takes guard_ too, and guard_ isn't recursive. A thread that waits for one store
  // also mustn't block the others. The reference stays valid, because a map doesn't move its
  // entries.
  list.unlock();
  std::unique_lock store(lock);
  return {std::move(store), LockFolder()};
}

std::shared_ptr<FolderLock> Database::LockFolder() const {
  std::lock_guard one(guard_);
  auto held = folder_.lock();
  // folder_ is weak, so the folder is released when the last holder lets go, and the next caller
  // makes a new lock.
  if (!held) folder_ = held = std::make_shared<FolderLock>(RootPath);
  return held;
}

void Database::Migrate(std::span<const DatabaseMigration> migrations) {
  if (migrated_) throw std::logic_error("Migração já foi executada.");
  auto alone = LockFolder();
  BringUpToDate(migrations);
  // Set only after success, so a call that threw can be repeated.
  migrated_ = true;
}

void Database::BringUpToDate(std::span<const DatabaseMigration> migrations) {
  std::vector steps(migrations.begin(), migrations.end());
  std::ranges::sort(steps, {}, &DatabaseMigration::Version);
  int newest = steps.empty() ? 1 : steps.back().Version;

  auto store = GetCollection(DatabaseVersion::StoreName);
  auto record = [&](int version) {
    store.UpdateInsertAndRemoveDocuments({Converter.ToNodra(DatabaseVersion{{}, version})});
  };
  auto stored = CreateSession().GetRepository<DatabaseVersion>().FirstOrDefault();
  // A folder without a record counts as new: it gets the newest version and no step runs.
  if (!stored) return record(newest);
  if (stored->Version == newest) return;

  for (int expected = 2; const auto& step : steps) {
    // Versions must run 2, 3, 4 and so on. Steps 2, 3 and 5 throw at 5, where 4 is expected.
    if (step.Version != expected)
      throw std::logic_error(
          fmt::format("incorrect migration - current version:{} migration version:{} database version: {}", expected,
                      step.Version, stored->Version));
    // With version 32 stored and 34 the newest, steps 2 to 32 are only checked, then 33 and 34
    // run. Each is recorded after it ends, so a crash repeats just the step that was running.
    if (stored->Version < step.Version) {
      step.Migrate(*this);
      record(stored->Version = step.Version);
    }
    ++expected;
  }
}

std::expected<void, StoreError> Database::WriteUnsaved() const {
  try {
    // The first failure ends the loop, and the stores after it keep their changes in memory.
    for (const auto& name : UnsavedStores(RootPath)) Collection(*this, name).WriteUnsaved();
    return {};
  } catch (const StoreError& error) { return std::unexpected(error); }
}

std::expected<void, StoreError> Database::ClearData() {
  std::error_code error;
  auto names = UnsavedStores(RootPath);  // includes stores that have no file yet
  for (const auto& file : std::filesystem::directory_iterator(RootPath, error))
    if (file.is_regular_file() && !AtomicFile::IsUnfinished(file)) names.insert(file.path().filename());
  if (error) return std::unexpected(StoreError(RootPath.string(), error));
  {
    std::lock_guard list(guard_);
    for (const auto& [name, lock] : locks_) names.insert(name);  // a store may be no file any more
  }

  // In this order a store's backup is deleted before the store. Otherwise it could be read in the store's place.
  for (const auto& name : std::views::reverse(names)) {
    auto lock = LockCollection(name);
    auto file = RootPath / name;
    // Without this, a later write would bring the deleted documents back.
    ForgetUnsaved(file, UnsavedChanges(file));
    // A name without a file is no error here.
    std::filesystem::remove(file, error);
    if (error) return std::unexpected(StoreError(name, error));
  }
  return {};
}

}
