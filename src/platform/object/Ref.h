#pragma once
#include <typeinfo>

#include "platform/object/Object.h"

namespace Platform {

// How one object holds another that it doesn't own. Using a destroyed one raises an error and is never undefined.
template <class T>
class Ref {
public:
  Ref() = default;
  Ref(std::nullptr_t) {}
  Ref(T& target) : Holder(AsObject(target).weak_from_this()), Target(&target) {}
  Ref(T* target) {
    if (target) *this = Ref(*target);
  }
  template <class U>
    requires(!std::same_as<U, T> && std::convertible_to<U*, T*>)
  Ref(const Ref<U>& other) : Holder(other.Holder), Target(other.Target) {}

  explicit operator bool() const { return Lock() != nullptr; }

  // Keeps the target's memory for the length of the call, even if the call destroys it.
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
    auto object = Holder.lock();
    if (!object || object->Gone()) return nullptr;
    return {std::move(object), Target};
  }

  std::weak_ptr<Object> Holder;
  T* Target = nullptr;
};

}
