/*
 * Keeps the registries of services, managers and persistent objects, and tells listeners about
 * pauses and the shutdown. Pauses are passed on only while no SkipPauseKey holds, or when the
 * engine is quitting. Created takes the first such key, and StartApp releases it just before the
 * first scene starts. A run ends through ResetApp or through plain destruction, and both lead to
 * one ShutDown.
 */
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

// Looks for the exact type of the registration, so an object registered as a derived class isn't
// found under its base class.
template <class Found>
auto& Look(const std::map<std::type_index, Ref<Found>>& registered, const std::type_info& wanted) {
  auto found = registered.find(wanted);
  if (found == registered.end()) throw std::out_of_range("'" + NameOf(wanted) + "' não foi registrado.");
  return *found->second;
}

}

void BaseApplication::Created() {
  // A tapping finger still moves a little, by up to a tenth of an inch.
  Engine::Current().Input.DragThreshold = std::max(10.0f, std::trunc(ScreenDensity() / 10));
  // Taken before pauses are observed, because OnPauseChanged needs the SceneManager, which is
  // registered only later in the setup.
  initialSkipPauseKey_ = SkipPause();
  Engine::Current().OnPauseChanged = [self = Ref(*this)](bool paused) {
    if (self) self->OnPauseChanged(paused).Detach();
  };
  // A page may open beside the game without pausing it. So any press also means that the player is back.
  anyPress_.Started = [this](const Pointer&) { PlayerIsBack(); };
  anyPress_.EnableEverywhere();
}

void BaseApplication::Register(const std::type_info& known, std::shared_ptr<IService> service) {
  if (allServicesRegistered_) throw std::logic_error("Janela de registro de serviços finalizada.");
  // On a duplicate this throws before the listener lists change, and the first service stays
  // registered.
  CheckNew(services_.emplace(known, service).second, known);

  // The object itself is asked, so a service registered under a base class is still found to be a
  // listener. The plain pointers stay valid because services_ owns the service.
  if (auto* listener = dynamic_cast<IShutdownListener*>(service.get())) shutdownListeners_.push_back(listener);
  if (auto* listener = dynamic_cast<IPauseListener*>(service.get())) RegisterPauseListener(*listener);
}

void BaseApplication::CheckNew(bool isNew, const std::type_info& known) {
  if (!isNew) throw std::logic_error(NameOf(known) + " is registered twice");
}

IService& BaseApplication::FindService(const std::type_info& wanted) const {
  if (!allServicesRegistered_) throw std::logic_error("Os serviços não estão disponíveis antes do boot.");
  auto found = services_.find(wanted);
  if (found == services_.end()) throw std::out_of_range("O serviço '" + NameOf(wanted) + "' não foi registrado.");

  auto& service = *found->second;
  auto name = NameOf(typeid(service));
  // Boot is asked by the bare name of the object's actual class: "Pelto::LoginService" becomes
  // "LoginService". A name without a colon stays whole, because npos + 1 is 0.
  name = name.substr(name.find_last_of(':') + 1);
  // Until the boot has finished, services that Boot counts as parallel are refused.
  if (!Boot.Finished() && Boot.IsServiceParallel(name))
    throw std::logic_error("Não é permitido obter paralelizavel enquanto estiver bootando. Tipo: " + name);
  return service;
}

IManager& BaseApplication::FindManager(const std::type_info& wanted) const { return Look(managers_, wanted); }

Component& BaseApplication::FindPersistentObject(const std::type_info& wanted) const {
  return Look(persistentObjects_, wanted);
}

Task<> BaseApplication::StartApp(Shared<ISceneData> first) {
  SetupBoot();
  // A back tap that gets down to the application ends in its OnBackClick, which does nothing here.
  GetManager<BackManager>().Register(*this);
  initialSkipPauseKey_->Unskip();
  co_await GetManager<SceneManager>().StartFirstScene(std::move(first));
}

void BaseApplication::OpenUrl(const std::string& url) {
  // The key must exist before the page opens, because opening it may pause the game at once. If
  // nothing opens, the next press releases the key.
  SkipPauseOnce();
  if (!Outside::Open(url)) NothingOpens(url);
}

void BaseApplication::RegisterPauseListener(IPauseListener& listener) {
  // A repeated registration is logged but still added, so the listener is told twice and each
  // UnRegisterPauseListener removes one entry.
  if (std::ranges::count(pauseListeners_, &listener)) Log::Error("Registrando pause listener já registrado");
  pauseListeners_.push_back(&listener);
}

void BaseApplication::UnRegisterPauseListener(IPauseListener& listener) {
  auto found = std::ranges::find(pauseListeners_, &listener);
  if (found == pauseListeners_.end()) return Log::Error("Desregistrando pause listener não registrado");
  pauseListeners_.erase(found);
}

std::shared_ptr<SkipPauseKey> BaseApplication::SkipPause(std::source_location caller) {
  auto key = std::make_shared<SkipPauseKey>(caller);
  // Only a weak pointer is kept, so pauses count again as soon as the owner drops the key, even
  // without Unskip.
  skipPauseKeys_.push_back(key);
  return key;
}

void BaseApplication::SkipPauseOnce(std::source_location caller) { skipOnceKeys_.push_back(SkipPause(caller)); }

// Also removes the keys that are gone or no longer hold, so the list doesn't grow with each
// skipped pause.
bool BaseApplication::PausesAreSkipped() {
  std::erase_if(skipPauseKeys_, [](auto& weak) {
    auto key = weak.lock();
    return !key || !key->Holds();
  });
  return !skipPauseKeys_.empty();
}

Task<> BaseApplication::OnPauseChanged(bool paused) {
  Log::Info("{}", paused ? "Pausing" : "Resuming");
  if (!PausesAreSkipped() || Engine::Current().Quitting) {
    std::vector<Task<>> told;
    // Goes through a copy, because a listener may register or unregister others while it is told.
    for (auto* listener : std::vector(pauseListeners_))
      told.push_back(paused ? listener->DidPause() : listener->DidResume());
    auto& scenes = GetManager<SceneManager>();
    told.push_back(paused ? scenes.DidPause() : scenes.DidResume());
    co_await WhenAll(std::move(told));
  }
  // Comes after the check above, so that the resume after a skipped pause is skipped too.
  // Otherwise the listeners would be told of a resume without its pause.
  if (!paused) PlayerIsBack();
}

void BaseApplication::PlayerIsBack() {
  for (auto& key : std::exchange(skipOnceKeys_, {})) key->Unskip();
}

// At the end of the frame everything of this run is destroyed. Then the bootstrapper builds a new run.
void BaseApplication::ResetApp() {
  // The flag stops a second reset and also tells Destroyed that the shutdown is done.
  if (std::exchange(resettingApp_, true)) return;
  ShutDown();
  GetManager<SceneManager>().ResetApp();
  Engine::Current().StartOver([] { Engine::Current().Scenes.Load("Bootstrapper"); });
}

void BaseApplication::Destroyed() {
  if (!resettingApp_) ShutDown();
}

void BaseApplication::ShutDown() {
  // The list is emptied first, so no listener is told twice.
  for (auto* listener : std::exchange(shutdownListeners_, {}))
    Guarded("A service failed while it was shut down", [&] { listener->Shutdown(); });
}

}
