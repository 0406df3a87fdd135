#pragma once
#include "pelto/database/Database.h"
#include "platform/log/Log.h"

// These are for classes with only one stored document, such as the settings or the player.
namespace Pelto {

// Returns null if the document was never saved.
template <Described T>
std::shared_ptr<T> First(Database& database) {
  auto session = database.CreateSession();
  return session.GetRepository<T>().FirstOrDefault();
}

// Returns false if the document couldn't be written. The game goes on with the document in memory.
template <Described T>
bool Save(Database& database, const std::shared_ptr<T>& document) {
  auto session = database.CreateSession();
  session.Save(document);
  auto done = session.Complete();
  if (!done) Log::Error("{}", done.error().what());
  return done.has_value();
}

template <Described T>
std::shared_ptr<T> FirstOrNew(Database& database) {
  if (auto document = First<T>(database)) return document;
  auto document = std::make_shared<T>();
  Save(database, document);
  return document;
}

}
