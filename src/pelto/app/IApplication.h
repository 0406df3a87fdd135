#pragma once
#include <string>

#include "pelto/app/Providers.h"
#include "platform/object/Component.h"

namespace Pelto {

class BaseScene;

class IApplication : public IServiceProvider, public IManagerProvider {
public:
  virtual void OpenUrl(const std::string& url) = 0;

  template <class T>
  T& GetPersistentObject() const {
    return dynamic_cast<T&>(FindPersistentObject(typeid(T)));
  }

  // These are called together with the hooks of every screen and overlay. A change of scenes waits for them.
  virtual Task<> SceneWillLoad(BaseScene&) { return Ready(); }
  virtual Task<> SceneWillAppear(BaseScene&) { return Ready(); }
  virtual Task<> SceneDidAppear(BaseScene&) { return Ready(); }
  virtual Task<> SceneWillDisappear(BaseScene&) { return Ready(); }
  virtual Task<> SceneDidDisappear(BaseScene&) { return Ready(); }

protected:
  ~IApplication() = default;
  virtual Component& FindPersistentObject(const std::type_info& wanted) const = 0;
};

}
