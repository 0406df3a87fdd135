#pragma once
#include <map>
#include <memory>
#include <typeindex>

#include "pelto/Pelto.h"

namespace Pelto {

// Something of the device or of another company that not every device has.
class IPluginManager {
public:
  virtual ~IPluginManager() = default;
  virtual bool Supported() const = 0;
};

class PluginManagers {
public:
  template <std::derived_from<IPluginManager> T>
  void Add(std::shared_ptr<T> manager) {
    managers_[typeid(T)] = std::move(manager);
  }
  // Nothing for one that this build does without. One that was never added is an error of the program.
  template <std::derived_from<IPluginManager> T>
  T* Get() const {
    return dynamic_cast<T*>(managers_.at(typeid(T)).get());
  }

private:
  std::map<std::type_index, std::shared_ptr<IPluginManager>> managers_;
};

}
