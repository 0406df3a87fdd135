#pragma once
#include <map>
#include <memory>
#include <typeindex>

#include "pelto/Pelto.h"

namespace Pelto {

// Gives access to a feature of the device, or to another company's service, that not every device has.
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
  // Returns null for a plug-in that this build does without. Throws if the plug-in was never added.
  template <std::derived_from<IPluginManager> T>
  T* Get() const {
    return dynamic_cast<T*>(managers_.at(typeid(T)).get());
  }

private:
  std::map<std::type_index, std::shared_ptr<IPluginManager>> managers_;
};

}
