#include "pelto/database/SaveLater.h"

#include "platform/frame/Wait.h"
#include "platform/log/Log.h"

namespace Pelto {

namespace {

using Store = std::pair<const Database*, std::string>;

std::mutex WaitingMutex;
std::map<Store, std::vector<Json>> Waiting;

// A later state of a document replaces one that still waits.
void AddWaiting(const Store& store, Json document) {
  std::lock_guard lock(WaitingMutex);
  auto& documents = Waiting[store];
  auto earlier = std::ranges::find(documents, Collection::IdOf(document), Collection::IdOf);
  if (earlier == documents.end())
    documents.push_back(std::move(document));
  else
    *earlier = std::move(document);
}

std::vector<Json> TakeWaiting(const Store& store) {
  std::lock_guard lock(WaitingMutex);
  auto entry = Waiting.extract(store);
  return entry ? std::move(entry.mapped()) : std::vector<Json>();
}

}

void SaveLater(std::shared_ptr<Database> database, std::string_view storeName, Json document) {
  AddWaiting({database.get(), database->CollectionName(storeName)}, std::move(document));
  WriteNow(std::move(database), storeName).Detach();
}

// Taking a store's lock writes what waits for it.
Task<> WriteNow(std::shared_ptr<Database> database, std::string_view storeName) {
  return InBackground([database, name = database->CollectionName(storeName)] {
    try {
      database->LockCollection(name);
    } catch (const std::exception& error) { Log::Error("{}", error.what()); }
  });
}

void ForgetWaitingDocuments(const Database& database) {
  std::lock_guard lock(WaitingMutex);
  std::erase_if(Waiting, [&](const auto& entry) { return entry.first.first == &database; });
}

// Writing takes the store's lock again, and so comes here again. What has arrived meanwhile is newer: written from
// there, it would be overwritten by what is being written here.
void WriteWaitingDocuments(const Database& database, const std::string& collectionName) {
  thread_local bool writing = false;
  if (writing) return;
  auto documents = TakeWaiting({&database, collectionName});
  if (documents.empty()) return;

  writing = true;
  try {
    Collection(database, collectionName).UpdateInsertAndRemoveDocuments(documents);
  } catch (const std::exception& error) { Log::Error("{}", error.what()); }
  writing = false;
}

}
