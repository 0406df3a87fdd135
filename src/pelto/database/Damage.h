#pragma once
#include "pelto/database/Single.h"

// When a store is read, damaged documents are moved to a file beside it, and the reader gets the others.
namespace Pelto {

// Thrown for a single document while a store is read. The other documents are still read.
struct DamagedDocument : StoreError {
  using StoreError::StoreError;
};

// Thrown if a store is damaged and the game can't make its documents again. The store's file stays as it is.
struct IrreplaceableStoreError : StoreError {
  explicit IrreplaceableStoreError(std::filesystem::path);

  std::filesystem::path File;
};

// While it exists, this thread doesn't change damaged stores. Reading one throws an IrreplaceableStoreError.
class LeaveDamage {
public:
  LeaveDamage();
  ~LeaveDamage();
  LeaveDamage(const LeaveDamage&) = delete;
};

// Returns null if the document was never saved. An empty store counts as damaged, because the game leaves none empty.
template <Described T>
std::shared_ptr<T> FirstIrreplaceable(Database& database) {
  LeaveDamage leave;
  auto document = First<T>(database);
  auto file = database.GetCollection(T::StoreName).FileName;
  if (!document && std::filesystem::exists(file)) throw IrreplaceableStoreError(file);
  return document;
}

// Moves damaged lines to the file beside their store.
void SetAside(const std::filesystem::path& store, std::string_view lines);

}
