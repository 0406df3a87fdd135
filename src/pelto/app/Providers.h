#pragma once
#include <typeinfo>

#include "pelto/Pelto.h"

namespace Pelto {

// Marks what the application keeps one of. Services work without a screen, managers live in the scene tree.
class IService {
public:
  virtual ~IService() = default;
};
class IManager {
public:
  virtual ~IManager() = default;
};

// Both are found by the type they were registered under. What isn't there is an error of the program.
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
