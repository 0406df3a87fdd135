#pragma once
#include <functional>
#include <set>

#include "pelto/app/BackManager.h"
#include "pelto/loading/BaseLoadingController.h"

namespace Pelto {

class LoadingManager;

// Keeps the loading overlay shown and the back key without effect, until Hide or until nobody holds this key any more.
class LoadingKey : public Object, public IBackListener {
public:
  explicit LoadingKey(LoadingManager& manager) : manager_(manager) {}
  ~LoadingKey() override;

  void Hide();
  void OnBackClick() override {}

private:
  Ref<LoadingManager> manager_;
};

// Covers everything as long as anybody needs it:
//
//   auto loading = GetManager<LoadingManager>().Show();
//   auto puzzle = co_await puzzles.Load(day);
//   loading->Hide();
class LoadingManager : public Component, public IManager {
public:
  using Key = std::shared_ptr<LoadingKey>;

  LoadingManager& Init(BackManager&, BaseLoadingController&);

  // Tells when the overlay is there. That can be before this returns.
  [[nodiscard]] Key Show(std::function<void(const Key&)> onShowComplete = {});
  void Hide(const Key& key) { key->Hide(); }  // an error for one that holds nothing any more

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
