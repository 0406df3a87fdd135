#pragma once
#include "pelto/database/Single.h"
#include "pelto/database/Unsaved.h"

namespace Pelto {

// Writes the change on another thread, so that no frame waits for the disk. Whoever reads the store finds it there at
// once. If the disk is full, the change waits until there is room.
void ChangeLater(std::shared_ptr<Database>, std::string_view storeName, UnsavedChange);

// Saves the document as it is now.
template <Described T>
void SaveLater(const std::shared_ptr<Database>& database, const std::shared_ptr<T>& document) {
  auto now = std::make_shared<Json>(database->Converter.ToNodra(*document));
  ChangeLater(database, T::StoreName, {document->Id, std::move(now)});
}

// The stored one, or a new one that is saved in the same way.
template <Described T>
std::shared_ptr<T> FirstOrNewLater(const std::shared_ptr<Database>& database) {
  if (auto document = First<T>(*database)) return document;
  auto document = std::make_shared<T>();
  SaveLater(database, document);
  return document;
}

}
