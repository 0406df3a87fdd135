#pragma once
#include <typeinfo>

#include "platform/object/Object.h"

namespace Platform {

// A weak pointer to an object. It is false once the object is destroyed. Using it then throws DestroyedObjectError.
template <class T>
class Ref {
public:
  Ref() = default;
  Ref(std::nullptr_t) {}
  Ref(T& target) : object_(AsObject(target).weak_from_this()), target_(&target) {}
  Ref(T* target) {
    if (target) *this = Ref(*target);
  }
  template <class U>
    requires(!std::same_as<U, T> && std::convertible_to<U*, T*>)
  Ref(const Ref<U>& other) : object_(other.object_), target_(other.target_) {}

  explicit operator bool() const { return Lock() != nullptr; }

  // Keeps the object's memory until the call returns, even if the call destroys the object.
  std::shared_ptr<T> operator->() const {
    auto target = Lock();
    if (!target) throw DestroyedObjectError(std::string("This object is gone or was never set: ") + typeid(T).name());
    return target;
  }
  T& operator*() const { return *operator->(); }
  T* Get() const { return Lock().get(); }

  bool operator==(const Ref& other) const { return Get() == other.Get(); }
  bool operator==(const T* other) const { return Get() == other; }

private:
  template <class U>
  friend class Ref;

  static Object& AsObject(T& target) {
    if constexpr (std::derived_from<T, Object>)
      return target;
    else
      return dynamic_cast<Object&>(target);
  }

  std::shared_ptr<T> Lock() const {
    auto object = object_.lock();
    if (!object || object->Gone()) return nullptr;
    return {std::move(object), target_};
  }

  std::weak_ptr<Object> object_;
  T* target_ = nullptr;
};

}
