#pragma once
#include <map>
#include <memory>
#include <typeindex>
#include <vector>

#include "pelto/app/BackManager.h"
#include "pelto/app/IApplication.h"
#include "pelto/app/IBaseApplicationServiceHandler.h"
#include "pelto/boot/Boot.h"
#include "pelto/scene/SceneData.h"
#include "platform/input/PointerAction.h"

namespace Pelto {

struct PeltoSettings;

// The root of the running game. It owns the services, has the managers below it in the tree, and runs the boot.
// All services are registered before the first one can be found, so their constructors can't use each other.
class BaseApplication : public Component,
                        public IApplication,
                        public IBaseApplicationServiceHandler,
                        public IBackListener {
public:
  // A service can be registered under a base class: `RegisterService<BaseApplicationService>(applications)`.
  template <class Known, std::derived_from<Known> T>
  void RegisterService(std::shared_ptr<T> service) {
    Register(typeid(Known), service);
  }
  template <class T, class... Args>
  std::shared_ptr<T> AddService(Args&&... args) {
    auto service = std::make_shared<T>(std::forward<Args>(args)...);
    RegisterService<T>(service);
    return service;
  }
  void ServicesRegistrationFinished() { allServicesRegistered_ = true; }

  template <class T>
  T& RegisterManager(T& manager) {
    CheckNew(managers_.emplace(typeid(T), manager).second, typeid(T));
    return manager;
  }
  template <std::derived_from<Component> T>
  T& RegisterPersistentObject(T& object) {
    CheckNew(persistentObjects_.emplace(typeid(T), object).second, typeid(T));
    return object;
  }

  Task<> StartApp(Shared<ISceneData> first);

  void ResetApp() override;
  void OpenUrl(const std::string& url) override;
  virtual void NothingOpens(const std::string& /*url*/) {}  // no program on this computer suits it
  void OnMessageReceived(const std::string&) override {}
  void OnBackClick() override {}

  void RegisterPauseListener(IPauseListener&) override;
  void UnRegisterPauseListener(IPauseListener&) override;
  std::shared_ptr<SkipPauseKey> SkipPause(std::source_location = std::source_location::current()) override;
  void SkipPauseOnce(std::source_location = std::source_location::current()) override;

  Pelto::Boot Boot;
  std::shared_ptr<const Pelto::PeltoSettings> PeltoSettings;

protected:
  void Created() final;
  void Destroyed() final;

  virtual void SetupBoot() = 0;
  // Adds a method of a service or a manager as a step of the boot: `AddStep<&LoginService::Login>()`
  template <auto Method, class Kind = BootObject>
  void AddStep() {
    using Owner = Booting::OwnerOf<decltype(Method)>::Type;
    if constexpr (std::derived_from<Owner, IService>)
      Boot.Add(Phase, BootStep<Method, Kind>(GetService<Owner>()));
    else
      Boot.Add(Phase, BootStep<Method, Kind>(GetManager<Owner>()));
  }
  BootState Phase = BootState::Launch;  // the phase to which AddStep adds

private:
  void Register(const std::type_info& known, std::shared_ptr<IService>);
  static void CheckNew(bool isNew, const std::type_info& known);
  IService& FindService(const std::type_info& wanted) const override;
  IManager& FindManager(const std::type_info& wanted) const override;
  Component& FindPersistentObject(const std::type_info& wanted) const override;

  Task<> OnPauseChanged(bool paused);
  bool PausesAreSkipped();
  void PlayerIsBack();
  void ShutDown();

  std::map<std::type_index, std::shared_ptr<IService>> services_;
  std::map<std::type_index, Ref<IManager>> managers_;
  std::map<std::type_index, Ref<Component>> persistentObjects_;
  bool allServicesRegistered_ = false;
  bool resettingApp_ = false;

  std::vector<IPauseListener*> pauseListeners_;
  std::vector<IShutdownListener*> shutdownListeners_;
  std::vector<std::weak_ptr<SkipPauseKey>> skipPauseKeys_;
  std::vector<std::shared_ptr<SkipPauseKey>> skipOnceKeys_;
  std::shared_ptr<SkipPauseKey> initialSkipPauseKey_;  // held until the first screen is shown
  PointerAction anyPress_;
};

}
