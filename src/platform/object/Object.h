#pragma once
#include <memory>
#include <stdexcept>

namespace Platform {

// What can be pointed at by a Ref and can have routines of its own. A destroyed object is gone for everybody who looks,
// while its memory stays until the last routine that uses it has ended.
class Object : public std::enable_shared_from_this<Object> {
public:
  Object() = default;
  Object(const Object&) = delete;
  Object& operator=(const Object&) = delete;
  virtual ~Object() = default;

  bool Gone() const { return IsGone; }

protected:
  bool IsGone = false;
};

struct DestroyedObjectError : std::runtime_error {
  using std::runtime_error::runtime_error;
};

}
