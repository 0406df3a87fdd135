#pragma once
#include "pelto/database/Single.h"
#include "platform/task/Task.h"

namespace Pelto {

void SaveLater(std::shared_ptr<Database>, std::string_view storeName, Json document);

// Saves the document as it is now, on another thread, so that no frame waits for the disk. Whoever uses its store
// afterwards finds it there. A full disk is logged, and the game goes on with what it has in memory.
template <Described T>
void SaveLater(const std::shared_ptr<Database>& database, const std::shared_ptr<T>& document) {
  SaveLater(database, T::StoreName, database->Converter.ToNodra(*document));
}

// Ends when all that was saved so far in this store is on the disk, or couldn't be.
Task<> WriteNow(std::shared_ptr<Database>, std::string_view storeName);

// The stored one, or a new one that is saved in the same way.
template <Described T>
std::shared_ptr<T> FirstOrNewLater(const std::shared_ptr<Database>& database) {
  if (auto document = First<T>(*database)) return document;
  auto document = std::make_shared<T>();
  SaveLater(database, document);
  return document;
}

// Writes what waits for this store. The caller holds the store's lock.
void WriteWaitingDocuments(const Database&, const std::string& collectionName);
void ForgetWaitingDocuments(const Database&);

}
