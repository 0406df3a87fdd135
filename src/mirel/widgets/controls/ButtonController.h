#pragma once
#include <functional>
#include <string>

#include "mirel/services/Mirel.h"
#include "pelto/design/DsButton.h"
#include "pelto/ui/Words.h"
#include "platform/object/Node.h"

namespace Mirel {

using Action = std::function<void()>;

// Two presses within a tenth of a second count as one.
class ButtonController : public Component {
public:
  static constexpr float DeBounceSeconds = 0.1f;

  // Throws if the button already has an action, unless `force` is set.
  void SetClick(Action, bool force = false);
  void SetSingleClick(Action, bool force = false);  // only the first press ever counts
  void AddClickAction(Action);                      // runs after the present action
  void RemoveClickAction() { onClick_ = nullptr; }
  void ForceClick() { PerformClickAction(); }  // runs the action even if the button is disabled

  DsButton& InnerButton() const { return *Find<DsButton>(); }
  void SetInteractable(bool interactable) { InnerButton().SetInteractable(interactable); }
  void SetInteractableIfActiveInHierarchy(bool interactable) {
    if (Owner().IsActive()) SetInteractable(interactable);
  }
  void SetActive(bool active) { Owner().SetActive(active); }
  void SetLabel(const Words&);  // changes the first text on the button

protected:
  virtual void PerformClickAction();

  void Created() override;
  void Disabled() override { debounceEnd_ = 0; }

private:
  void CallAction();

  Action onClick_;
  double debounceEnd_ = 0;  // as game time
  bool isSingleClick_ = false;
  bool alreadyClicked_ = false;
};

// Names a button: `dialog.OkButton = Clickable("Ok", panel.Button("Primary", TextKey::ok_label));`
template <std::derived_from<ButtonController> Controller = ButtonController>
Controller& Clickable(std::string name, DsButton& button) {
  button.Owner().Name = std::move(name);
  return button.Owner().Add<Controller>();
}

}
