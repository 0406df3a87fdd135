#pragma once
#include <algorithm>
#include <string_view>
#include <utility>
#include <vector>

namespace Platform {

class Object;

// Records which setters of nodes and components are called, even if the value stays the same.
class SetterLog {
public:
  SetterLog() : outer_(std::exchange(current_, this)) {}
  ~SetterLog() { current_ = outer_; }
  SetterLog(const SetterLog&) = delete;

  // `value` is the name of the value, if an object has several that are recorded separately.
  static void Note(const Object* object, std::string_view value = {}) {
    if (current_) current_->calls_.emplace_back(object, value);
  }
  bool Has(const Object* object, std::string_view value = {}) const {
    return std::ranges::count(calls_, Call(object, value)) > 0;
  }

private:
  using Call = std::pair<const Object*, std::string_view>;

  static inline SetterLog* current_ = nullptr;
  SetterLog* outer_;
  std::vector<Call> calls_;
};

}
