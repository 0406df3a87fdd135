#pragma once
#include "pelto/database/Single.h"
#include "pelto/database/Unsaved.h"

namespace Pelto {

// No frame waits for the disk, and readers see the change at once. While the disk is full, it stays in memory.
void ChangeLater(std::shared_ptr<Database>, std::string_view storeName, UnsavedChange);

template <Described T>
void SaveLater(const std::shared_ptr<Database>& database, const std::shared_ptr<T>& document) {
  auto now = std::make_shared<Json>(database->Converter.ToNodra(*document));
  ChangeLater(database, T::StoreName, {document->Id, std::move(now)});
}

template <Described T>
std::shared_ptr<T> FirstOrNewLater(const std::shared_ptr<Database>& database) {
  if (auto document = First<T>(*database)) return document;
  auto document = std::make_shared<T>();
  SaveLater(database, document);
  return document;
}

}
