#include "pelto/app/BaseApplication.h"

#include <boost/core/demangle.hpp>

#include "pelto/scene/SceneManager.h"
#include "platform/device/DeviceFacts.h"
#include "platform/device/Outside.h"
#include "platform/frame/Engine.h"
#include "platform/object/Guarded.h"

namespace Pelto {

namespace {

std::string NameOf(const std::type_info& type) { return boost::core::demangle(type.name()); }

template <class Found>
auto& Look(const std::map<std::type_index, Ref<Found>>& registered, const std::type_info& wanted) {
  auto found = registered.find(wanted);
  if (found == registered.end()) throw std::out_of_range("'" + NameOf(wanted) + "' não foi registrado.");
  return *found->second;
}

}

void BaseApplication::Created() {
  // A finger that means to tap still moves, by up to a tenth of an inch.
  Engine::Current().Input.DragThreshold = std::max(10.0f, std::trunc(ScreenDensity() / 10));
  InitialSkipPauseKey = SkipPause();
  Engine::Current().OnPauseChanged = [self = Ref(*this)](bool paused) {
    if (self) self->OnPauseChanged(paused).Detach();
  };
  // A page may open beside the game, which then never pauses.
  AnyPress.Started = [this](const Pointer&) { PlayerIsBack(); };
  AnyPress.EnableEverywhere();
}

void BaseApplication::Register(const std::type_info& known, std::shared_ptr<IService> service) {
  if (AllServicesRegistered) throw std::logic_error("Janela de registro de serviços finalizada.");
  CheckNew(Services.emplace(known, service).second, known);

  if (auto* listener = dynamic_cast<IShutdownListener*>(service.get())) ShutdownListeners.push_back(listener);
  if (auto* listener = dynamic_cast<IPauseListener*>(service.get())) RegisterPauseListener(*listener);
}

void BaseApplication::CheckNew(bool isNew, const std::type_info& known) {
  if (!isNew) throw std::logic_error(NameOf(known) + " is registered twice");
}

IService& BaseApplication::FindService(const std::type_info& wanted) const {
  if (!AllServicesRegistered) throw std::logic_error("Os serviços não estão disponíveis antes do boot.");
  auto found = Services.find(wanted);
  if (found == Services.end()) throw std::out_of_range("O serviço '" + NameOf(wanted) + "' não foi registrado.");

  auto& service = *found->second;
  auto name = NameOf(typeid(service));
  name = name.substr(name.find_last_of(':') + 1);
  if (!Boot.Finished() && Boot.IsServiceParallel(name))
    throw std::logic_error("Não é permitido obter paralelizavel enquanto estiver bootando. Tipo: " + name);
  return service;
}

IManager& BaseApplication::FindManager(const std::type_info& wanted) const { return Look(Managers, wanted); }

Component& BaseApplication::FindPersistentObject(const std::type_info& wanted) const {
  return Look(PersistentObjects, wanted);
}

Task<> BaseApplication::StartApp(Shared<ISceneData> first) {
  SetupBoot();
  GetManager<BackManager>().Register(*this);
  InitialSkipPauseKey->Unskip();
  co_await GetManager<SceneManager>().StartFirstScene(std::move(first));
}

void BaseApplication::OpenUrl(const std::string& url) {
  SkipPauseOnce();
  Outside::Open(url);
}

void BaseApplication::RegisterPauseListener(IPauseListener& listener) {
  if (std::ranges::count(PauseListeners, &listener)) Log::Error("Registrando pause listener já registrado");
  PauseListeners.push_back(&listener);
}

void BaseApplication::UnRegisterPauseListener(IPauseListener& listener) {
  auto found = std::ranges::find(PauseListeners, &listener);
  if (found == PauseListeners.end()) return Log::Error("Desregistrando pause listener não registrado");
  PauseListeners.erase(found);
}

std::shared_ptr<SkipPauseKey> BaseApplication::SkipPause(std::source_location caller) {
  auto key = std::make_shared<SkipPauseKey>(caller);
  SkipPauseKeys.push_back(key);
  return key;
}

void BaseApplication::SkipPauseOnce(std::source_location caller) { SkipOnceKeys.push_back(SkipPause(caller)); }

bool BaseApplication::PausesAreSkipped() {
  std::erase_if(SkipPauseKeys, [](auto& weak) {
    auto key = weak.lock();
    return !key || !key->Holds();
  });
  return !SkipPauseKeys.empty();
}

Task<> BaseApplication::OnPauseChanged(bool paused) {
  Log::Info("{}", paused ? "Pausing" : "Resuming");
  if (!PausesAreSkipped()) {
    std::vector<Task<>> told;
    for (auto* listener : std::vector(PauseListeners))
      told.push_back(paused ? listener->DidPause() : listener->DidResume());
    auto& scenes = GetManager<SceneManager>();
    told.push_back(paused ? scenes.DidPause() : scenes.DidResume());
    co_await WhenAll(std::move(told));
  }
  if (!paused) PlayerIsBack();
}

void BaseApplication::PlayerIsBack() {
  for (auto& key : std::exchange(SkipOnceKeys, {})) key->Unskip();
}

// At the end of the frame everything of this run is destroyed, and the bootstrapper builds a new one.
void BaseApplication::ResetApp() {
  if (std::exchange(ResettingApp, true)) return;
  ShutDown();
  GetManager<SceneManager>().ResetApp();
  Engine::Current().StartOver([] { Engine::Current().Scenes.Load("Bootstrapper"); });
}

void BaseApplication::Destroyed() {
  if (!ResettingApp) ShutDown();
}

void BaseApplication::ShutDown() {
  for (auto* listener : std::exchange(ShutdownListeners, {}))
    Guarded("A service failed while it was shut down", [&] { listener->Shutdown(); });
}

}
