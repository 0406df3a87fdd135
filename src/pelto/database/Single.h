#pragma once
#include "pelto/database/Database.h"
#include "platform/log/Log.h"

// For classes with only one stored document, such as the settings or the player.
namespace Pelto {

// None if it was never saved.
template <Described T>
std::shared_ptr<T> First(Database& database) {
  auto session = database.CreateSession();
  return session.GetRepository<T>().FirstOrDefault();
}

// A full disk must not stop the game: it goes on with what it has in memory. False when that happened.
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
