/*
 * Gives a session's untyped reads the type of one stored class. It passes the class description, a
 * function that makes an empty object and the caller's test to the session, then casts the results
 * back. It keeps no documents itself, and the session must outlive it.
 */
#pragma once
#include "pelto/database/Session.h"

namespace Pelto {

// The documents of one class, as a session sees them. Each call reads the file.
template <class T>
class Repository {
public:
  using Test = std::function<bool(const T&)>;

  explicit Repository(Session& session) : work_(session) {}

  std::shared_ptr<T> FirstOrDefault(const Test& test = nullptr) const {
    // The limit of 1 ends the reading at the first match.
    auto found = Where(test, -1, 1);
    return found.empty() ? nullptr : found.front();
  }
  // Negative values of `skip` and `limit` are ignored.
  std::vector<std::shared_ptr<T>> Where(const Test& test, int skip = -1, int limit = -1) const {
    std::vector<std::shared_ptr<T>> documents;
    for (const auto& document : work_.Read(DescriptionOf<T>, Make, Untyped(test), skip, limit))
      documents.push_back(std::static_pointer_cast<T>(document));
    return documents;
  }
  std::vector<std::shared_ptr<T>> ListAll() const { return Where(nullptr); }
  int Count(const Test& test = nullptr) const { return work_.Count(DescriptionOf<T>, Make, Untyped(test)); }

private:
  static std::shared_ptr<void> Make() { return std::make_shared<T>(); }
  static Session::Test Untyped(const Test& test) {
    if (!test) return nullptr;
    // Holds `test` by reference, so the result may be used only while the caller's argument lives.
    // Where and Count use it within their own call.
    return [&test](const void* document) { return test(*static_cast<const T*>(document)); };
  }

  Session& work_;
};

}
