/*
 * Counts who is loading by the keys they hold, and shows the overlay from the first key to the
 * last. Callbacks wait in a list until the controller reports that the overlay is visible.
 */
#include "pelto/loading/LoadingManager.h"

#include "platform/object/Guarded.h"
#include "platform/object/Node.h"

namespace Pelto {

LoadingKey::~LoadingKey() {
  // A key that was hidden before is no longer in the set and is skipped. An exception must not
  // leave a destructor.
  if (manager_ && manager_->keys_.contains(this)) Guarded("The loading overlay could not be hidden", [&] { Hide(); });
}

void LoadingKey::Hide() { manager_->Release(*this); }

LoadingManager& LoadingManager::Init(Pelto::BackManager& backManager, BaseLoadingController& controller) {
  Owner().Name = "LoadingManager";
  backManager_ = backManager;
  loadingController_ = controller;
  loadingController_->Hide();
  return *this;
}

LoadingManager::Key LoadingManager::Show(std::function<void(const Key&)> onShowComplete) {
  auto key = std::make_shared<LoadingKey>(*this);
  backManager_->Register(*key);
  keys_.insert(key.get());

  // The callback holds its key weakly, or the waiting list itself would keep the overlay open. If
  // the key is hidden or dropped by then, the callback is skipped.
  if (onShowComplete)
    onShown_.push_back([this, onShowComplete, asked = std::weak_ptr(key)] {
      if (auto still = asked.lock(); keys_.contains(still.get())) onShowComplete(still);
    });
  // A further key that comes while the overlay is still appearing does neither: the first key's
  // report serves it too.
  if (wasShowCalled_)
    TellShown();
  else if (keys_.size() == 1)
    loadingController_->Show([self = Ref(*this)] {
      if (self) self->TellShown();
    });
  return key;
}

void LoadingManager::TellShown() {
  wasShowCalled_ = !keys_.empty();
  // The list is emptied first, because a callback may call Show and add to it.
  for (auto& tell : std::exchange(onShown_, {})) Guarded("What waited for the loading overlay failed", tell);
}

void LoadingManager::Release(LoadingKey& key) {
  if (!keys_.erase(&key)) throw std::logic_error("invalid loading key");
  backManager_->Unregister(key);
  if (!keys_.empty()) return;
  wasShowCalled_ = false;
  loadingController_->Hide();
}

}
