#pragma once
#include <typeinfo>

#include "pelto/Pelto.h"

namespace Pelto {

// Services work without a screen, managers live in the scene tree. There is one object of each class.
class IService {
public:
  virtual ~IService() = default;
};
class IManager {
public:
  virtual ~IManager() = default;
};

// Both providers find objects by the type under which they were registered. They throw if there is none.
class IServiceProvider {
public:
  template <class T>
  T& GetService() const {
    return dynamic_cast<T&>(FindService(typeid(T)));
  }

protected:
  ~IServiceProvider() = default;
  virtual IService& FindService(const std::type_info& wanted) const = 0;
};

class IManagerProvider {
public:
  template <class T>
  T& GetManager() const {
    return dynamic_cast<T&>(FindManager(typeid(T)));
  }

protected:
  ~IManagerProvider() = default;
  virtual IManager& FindManager(const std::type_info& wanted) const = 0;
};

}
