#pragma once
#include <expected>
#include <filesystem>
#include <map>
#include <mutex>
#include <span>

#include "pelto/database/Collection.h"
#include "pelto/database/Repository.h"
#include "pelto/json/NodraConverter.h"
#include "platform/files/FolderLock.h"

namespace Pelto {

class Database;

// A step from one layout of the stored documents to the next.
struct DatabaseMigration {
  int Version;  // that it leads to
  std::function<void(const Database&)> Migrate;
};

// Holds a store against the other threads, and all of them against other runs of the game on the same folder.
struct StoreLock {
  std::unique_lock<std::recursive_mutex> Store;
  std::shared_ptr<FolderLock> Folder;
};

// What the player has on this device: a folder with one file for each stored class, readable by its owner only.
// Callable from any thread.
class Database {
public:
  // `ofuscar` keeps the names of the stores and their documents from being read at a glance.
  explicit Database(std::filesystem::path root, bool ofuscar = true);

  Session CreateSession() { return Session(*this); }
  // For each class that documents hold through an abstract one, before the first session.
  template <Described T>
  void RegisterType() {
    Converter.RegisterType<T>();
  }

  // Once, before any other use. A new database has the newest layout; a step that fails is repeated at the next start.
  void Migrate(std::span<const DatabaseMigration>);
  // Everything the player has on this device. Work that is under way ends first.
  [[nodiscard]] std::expected<void, StoreError> ClearData();

  // Stores go by the full name of their class.
  Collection GetCollection(std::string_view storeName) const { return {*this, CollectionName(storeName)}; }
  std::string CollectionName(std::string_view storeName) const;
  StoreLock LockCollection(const std::string& name) const;
  // Tries to write the changes that are only in memory so far.
  [[nodiscard]] std::expected<void, StoreError> WriteUnsaved() const;

  const std::filesystem::path RootPath;
  const bool Ofuscar;
  NodraConverter Converter{NodraSettings::DomainSettings()};

private:
  void BringUpToDate(std::span<const DatabaseMigration>);
  std::shared_ptr<FolderLock> LockFolder() const;

  mutable std::mutex guard_;  // of the locks
  mutable std::map<std::string, std::recursive_mutex> locks_;
  mutable std::weak_ptr<FolderLock> folder_;  // shared by all threads that are at work
  bool migrated_ = false;
};

// The layout of the stored documents.
struct DatabaseVersion {
  static constexpr std::string_view StoreName = "Tav.Pelto.DataMapper.DatabaseVersion";

  Guid Id;
  int Version = 1;
};
BOOST_DESCRIBE_STRUCT(DatabaseVersion, (), (Id, Version))

}
