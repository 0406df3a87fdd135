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

// A series of operations on the database by one thread. Only Complete writes the changes. Within a session a document
// is always the same object, even if it is read several times.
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

  // If a store can't be written, the earlier ones are written and the later ones aren't.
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

  // Returns the description of a class whose object is known only by its base. The class must be registered.
  const ClassDescription& Registered(const std::type_info&) const;
  template <class T>
  const ClassDescription& ClassOf(const T& document) const {
    return typeid(document) == typeid(T) ? DescriptionOf<T> : Registered(typeid(document));
  }
  // Points to the start of the whole object, even if `document` points to one of its bases.
  template <class T>
  static Object Whole(const std::shared_ptr<T>& document) {
    if constexpr (std::is_polymorphic_v<T>) return {document, dynamic_cast<void*>(document.get())};
    return document;
  }

  Database& owner_;
  std::map<std::pair<const ClassDescription*, Guid>, Tracked> documents_;
  std::vector<Changes> touched_;  // one entry for each store
  bool committed_ = false;
};

}
