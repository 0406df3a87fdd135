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

struct DatabaseMigration {
  int Version;  // the version of the new layout
  std::function<void(const Database&)> Migrate;
};

// Locks a store against other threads, and all stores against other runs of the game that use the same folder.
struct StoreLock {
  std::unique_lock<std::recursive_mutex> Store;
  std::shared_ptr<FolderLock> Folder;
};

// A folder with one file for each stored class, which only its owner can read. Any thread may use the database.
class Database {
public:
  // If `ofuscar` is true, the names of the stores and their documents can't be read at a glance.
  explicit Database(std::filesystem::path root, bool ofuscar = true);

  Session CreateSession() { return Session(*this); }
  // Registers a class so that a document can hold its objects through a pointer to an abstract class. Must be called
  // before the first session.
  template <Described T>
  void RegisterType() {
    Converter.RegisterType<T>();
  }

  // Must be called before the database is used. If a step fails, it is repeated at the next start.
  void Migrate(std::span<const DatabaseMigration>);
  // Deletes all documents on this device. It waits for running operations.
  [[nodiscard]] std::expected<void, StoreError> ClearData();

  // `storeName` is the StoreName of the stored class.
  Collection GetCollection(std::string_view storeName) const { return {*this, CollectionName(storeName)}; }
  std::string CollectionName(std::string_view storeName) const;
  StoreLock LockCollection(const std::string& name) const;
  [[nodiscard]] std::expected<void, StoreError> WriteUnsaved() const;

  const std::filesystem::path RootPath;
  const bool Ofuscar;
  NodraConverter Converter{NodraSettings::DomainSettings()};

private:
  void BringUpToDate(std::span<const DatabaseMigration>);
  std::shared_ptr<FolderLock> LockFolder() const;

  mutable std::mutex guard_;  // guards locks_ and folder_
  mutable std::map<std::string, std::recursive_mutex> locks_;
  mutable std::weak_ptr<FolderLock> folder_;  // shared by all threads that use the database
  bool migrated_ = false;
};

struct DatabaseVersion {
  static constexpr std::string_view StoreName = "Tav.Pelto.DataMapper.DatabaseVersion";

  Guid Id;
  int Version = 1;
};
BOOST_DESCRIBE_STRUCT(DatabaseVersion, (), (Id, Version))

}
