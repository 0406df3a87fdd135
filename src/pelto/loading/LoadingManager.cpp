#include "pelto/loading/LoadingManager.h"

#include "platform/object/Guarded.h"
#include "platform/object/Node.h"

namespace Pelto {

LoadingKey::~LoadingKey() {
  if (Manager && Manager->Keys.contains(this)) Guarded("The loading overlay could not be hidden", [&] { Hide(); });
}

void LoadingKey::Hide() { Manager->Release(*this); }

LoadingManager& LoadingManager::Init(Pelto::BackManager& backManager, BaseLoadingController& controller) {
  Owner().Name = "LoadingManager";
  BackManager = backManager;
  LoadingController = controller;
  LoadingController->Hide();
  return *this;
}

LoadingManager::Key LoadingManager::Show(std::function<void(const Key&)> onShowComplete) {
  auto key = std::make_shared<LoadingKey>(*this);
  BackManager->Register(*key);
  Keys.insert(key.get());

  if (onShowComplete)
    OnShown.push_back([this, onShowComplete, asked = std::weak_ptr(key)] {
      if (auto still = asked.lock(); Keys.contains(still.get())) onShowComplete(still);
    });
  if (WasShowCalled)
    TellShown();
  else if (Keys.size() == 1)
    LoadingController->Show([self = Ref(*this)] {
      if (self) self->TellShown();
    });
  return key;
}

void LoadingManager::TellShown() {
  WasShowCalled = !Keys.empty();
  for (auto& tell : std::exchange(OnShown, {})) Guarded("What waited for the loading overlay failed", tell);
}

void LoadingManager::Release(LoadingKey& key) {
  if (!Keys.erase(&key)) throw std::logic_error("invalid loading key");
  BackManager->Unregister(key);
  if (!Keys.empty()) return;
  WasShowCalled = false;
  LoadingController->Hide();
}

}
