#pragma once
#include "pelto/database/Single.h"
#include "pelto/database/Unsaved.h"

namespace Pelto {

// Writes the change on another thread, so that no frame waits for the disk. Readers of the store see the change at
// once. If the disk is full, the change stays in memory until there is room.
void ChangeLater(std::shared_ptr<Database>, std::string_view storeName, UnsavedChange);

// Saves the document in its present state.
template <Described T>
void SaveLater(const std::shared_ptr<Database>& database, const std::shared_ptr<T>& document) {
  auto now = std::make_shared<Json>(database->Converter.ToNodra(*document));
  ChangeLater(database, T::StoreName, {document->Id, std::move(now)});
}

// Returns the stored document. If there is none, a new one is made and saved later.
template <Described T>
std::shared_ptr<T> FirstOrNewLater(const std::shared_ptr<Database>& database) {
  if (auto document = First<T>(*database)) return document;
  auto document = std::make_shared<T>();
  SaveLater(database, document);
  return document;
}

}
