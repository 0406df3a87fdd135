#pragma once
#include <functional>
#include <set>

#include "pelto/app/BackManager.h"
#include "pelto/loading/BaseLoadingController.h"

namespace Pelto {

class LoadingManager;

// Keeps the overlay visible and the back key without effect, until Hide or until its last pointer is dropped.
class LoadingKey : public Object, public IBackListener {
public:
  explicit LoadingKey(LoadingManager& manager) : manager_(manager) {}
  ~LoadingKey() override;

  void Hide();
  void OnBackClick() override {}

private:
  Ref<LoadingManager> manager_;
};

// Covers the whole screen while anyone holds a key:
//   auto loading = GetManager<LoadingManager>().Show();
//   auto puzzle = co_await puzzles.Load(day);
//   loading->Hide();
class LoadingManager : public Component, public IManager {
public:
  using Key = std::shared_ptr<LoadingKey>;

  LoadingManager& Init(BackManager&, BaseLoadingController&);

  // `onShowComplete` is called when the overlay is visible. That can happen before this function returns.
  [[nodiscard]] Key Show(std::function<void(const Key&)> onShowComplete = {});
  void Hide(const Key& key) { key->Hide(); }  // throws if the key was hidden before

  // Between these calls the player is asked for something, so nothing loads. The keys stay valid.
  void Pause() { loadingController_->Hide(); }
  void Resume() {
    if (!keys_.empty()) loadingController_->Show();
  }

private:
  friend class LoadingKey;
  void Release(LoadingKey&);
  void TellShown();

  Ref<Pelto::BackManager> backManager_;
  Ref<BaseLoadingController> loadingController_;
  std::set<LoadingKey*> keys_;
  std::vector<std::function<void()>> onShown_;
  bool wasShowCalled_ = false;
};

}
