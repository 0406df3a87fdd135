/*
 * Puts a change in memory, then writes it in the background, where a failure is only logged.
 */
#include "pelto/database/SaveLater.h"

#include "platform/frame/Wait.h"
#include "platform/log/Log.h"

namespace Pelto {

void ChangeLater(std::shared_ptr<Database> database, std::string_view storeName, UnsavedChange change) {
  auto store = database->GetCollection(storeName);
  KeepUnsaved(store.FileName, std::move(change));
  // The collection only refers to its database, so the task holds the shared pointer to keep it
  // alive.
  InBackground([database, store] {
    try {
      store.WriteUnsaved();
    } catch (const std::exception& error) { Log::Error("{}", error.what()); }
  }).Detach();
}

}
