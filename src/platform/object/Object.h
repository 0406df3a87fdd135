#pragma once
#include <memory>
#include <stdexcept>

namespace Platform {

// After its destruction Gone() is true. Its memory stays until the last of its own coroutines has ended.
class Object : public std::enable_shared_from_this<Object> {
public:
  Object() = default;
  Object(const Object&) = delete;
  Object& operator=(const Object&) = delete;
  virtual ~Object() = default;

  bool Gone() const { return gone_; }

protected:
  bool gone_ = false;
};

struct DestroyedObjectError : std::runtime_error {
  using std::runtime_error::runtime_error;
};

}
