#pragma once
#include <optional>
#include <vector>

#include "pelto/app/Providers.h"
#include "platform/object/Component.h"

namespace Pelto {

class IBackListener {
public:
  virtual void OnBackClick() = 0;
  virtual bool IsAboveScreens() const { return false; }

protected:
  ~IBackListener() = default;
};

// Tells its latest listener that the back key was tapped. The other listeners aren't told.
class BackManager : public Component, public IManager {
public:
  void Register(Ref<IBackListener>);
  // The screen stays below all listeners for which IsAboveScreens is true, even if these were registered earlier.
  void RegisterScreen(Ref<IBackListener>);
  void Unregister(const Ref<IBackListener>&);  // removes the listener's earliest registration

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
