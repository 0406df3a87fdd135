#pragma once
#include <expected>
#include <functional>
#include <map>
#include <memory>
#include <vector>

#include "pelto/database/StoreError.h"
#include "pelto/json/FormOf.h"
#include "platform/data/Guid.h"

namespace Pelto {

class Database;
template <class T>
class Repository;

// One piece of work on the database, done by one thread: read, save or remove, complete. Nothing is written before
// Complete; a session that is dropped without it changes nothing. Within a session a document is one object, however
// often it is read.
class Session {
public:
  explicit Session(Database& database) : owner_(database) {}
  Session(const Session&) = delete;

  template <Described T>
  Repository<T> GetRepository() {
    return Repository<T>(*this);
  }
  template <Described T>
  void Save(const std::shared_ptr<T>& document) {
    Save(ClassOf(*document), Whole(document));
  }
  template <Described T>
  void Remove(const std::shared_ptr<T>& document) {
    Remove(ClassOf(*document), Whole(document));
  }

  // Writes each store that was touched, once. When one fails, those before it are written and those after it are not.
  [[nodiscard]] std::expected<void, StoreError> Complete();

private:
  template <class T>
  friend class Repository;

  using Object = std::shared_ptr<void>;
  using Test = std::function<bool(const void*)>;
  struct Tracked {
    Object Read;
    bool Saved = false, Removed = false;
  };
  struct Changes {
    const ClassDescription* Class;
    std::vector<Object> Saved, Removed;
  };

  void Save(const ClassDescription&, Object);
  void Remove(const ClassDescription&, Object);
  std::vector<Object> Read(const ClassDescription&, Object (*make)(), const Test&, int skip, int limit);
  int Count(const ClassDescription&, Object (*make)(), const Test&) const;

  void ForEach(const ClassDescription&, Object (*make)(), const std::function<bool(Object)>& next) const;
  Object Attach(const ClassDescription&, Object);
  Tracked& Find(const ClassDescription&, const Object&);
  Changes& ChangesOf(const ClassDescription&);
  void CheckOpen() const;

  // A class that is known only by its base is found among those the database has registered.
  const ClassDescription& Registered(const std::type_info&) const;
  template <class T>
  const ClassDescription& ClassOf(const T& document) const {
    return typeid(document) == typeid(T) ? DescriptionOf<T> : Registered(typeid(document));
  }
  template <class T>
  static Object Whole(const std::shared_ptr<T>& document) {
    if constexpr (std::is_polymorphic_v<T>) return {document, dynamic_cast<void*>(document.get())};
    return document;
  }

  Database& owner_;
  std::map<std::pair<const ClassDescription*, Guid>, Tracked> documents_;
  std::vector<Changes> touched_;  // by store
  bool committed_ = false;
};

}
