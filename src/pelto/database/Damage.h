#pragma once
#include "pelto/database/Single.h"

// Documents that can't be read don't stop the game. Whoever reads a store gets the others, and the damaged ones move to
// a file beside it.
namespace Pelto {

// Thrown for one document while a store is read; the reading goes on.
struct DamagedDocument : StoreError {
  using StoreError::StoreError;
};

// The store is damaged, and the game can't make its documents anew. Nothing was changed.
struct IrreplaceableStoreError : StoreError {
  explicit IrreplaceableStoreError(std::filesystem::path);

  std::filesystem::path File;
};

// While it lives, this thread leaves damaged stores as they are, and reading one throws an IrreplaceableStoreError.
class LeaveDamage {
public:
  LeaveDamage();
  ~LeaveDamage();
  LeaveDamage(const LeaveDamage&) = delete;
};

// For a document that can't be had again. An empty store counts as damaged: the game never leaves one.
template <Described T>
std::shared_ptr<T> FirstIrreplaceable(Database& database) {
  LeaveDamage leave;
  auto document = First<T>(database);
  auto file = database.GetCollection(T::StoreName).FileName;
  if (!document && std::filesystem::exists(file)) throw IrreplaceableStoreError(file);
  return document;
}

// Adds damaged lines to the file beside their store.
void SetAside(const std::filesystem::path& store, std::string_view lines);

}
