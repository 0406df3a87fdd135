#pragma once
#include <optional>
#include <vector>

#include "pelto/app/Providers.h"
#include "platform/object/Component.h"

namespace Pelto {

// An object that reacts when the player wants to go back.
class IBackListener {
public:
  virtual void OnBackClick() = 0;
  virtual bool IsAboveScreens() const { return false; }

protected:
  ~IBackListener() = default;
};

// Tells the latest of its listeners, and nobody else, that the back key was tapped.
class BackManager : public Component, public IManager {
public:
  void Register(Ref<IBackListener>);
  void RegisterScreen(Ref<IBackListener>);     // below what is above all screens, also if that came earlier
  void Unregister(const Ref<IBackListener>&);  // its earliest registration

protected:
  void Created() override;

private:
  void OnBackKey(bool down);
  Task<> GoBack();

  std::vector<Ref<IBackListener>> backListeners_;
  bool triggeredBackRecently_ = false;
  std::optional<double> pressedSince_;
};

}
