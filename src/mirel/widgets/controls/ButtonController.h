#pragma once
#include <functional>
#include <string>

#include "mirel/services/Mirel.h"
#include "pelto/design/DsButton.h"
#include "pelto/ui/Words.h"
#include "platform/object/Node.h"

namespace Mirel {

using Action = std::function<void()>;

// Gives the button on its node one action. Clicks that follow each other within a tenth of a second count as one.
class ButtonController : public Component {
public:
  static constexpr float DeBounceSeconds = 0.1f;

  // Binding a second action is an error, unless it is forced.
  void SetClick(Action, bool force = false);
  void SetSingleClick(Action, bool force = false);  // only the first click in the button's life counts
  void AddClickAction(Action);                      // runs after the one there is
  void RemoveClickAction() { onClick_ = nullptr; }
  void ForceClick() { PerformClickAction(); }  // whatever state the button is in

  DsButton& InnerButton() const { return *Find<DsButton>(); }
  void SetInteractable(bool interactable) { InnerButton().SetInteractable(interactable); }
  void SetInteractableIfActiveInHierarchy(bool interactable) {
    if (Owner().IsActive()) SetInteractable(interactable);
  }
  void SetActive(bool active) { Owner().SetActive(active); }
  void SetLabel(const Words&);  // the first text on its face

protected:
  virtual void PerformClickAction();

  void Created() override;
  void Disabled() override { debounceEnd_ = 0; }

private:
  void CallAction();

  Action onClick_;
  double debounceEnd_ = 0;  // in game time
  bool isSingleClick_ = false;
  bool alreadyClicked_ = false;
};

// For templates: names a button and puts a controller on it.
//
//   dialog.OkButton = Clickable("Ok", panel.Button("Primary", TextKey::ok_label));
template <std::derived_from<ButtonController> Controller = ButtonController>
Controller& Clickable(std::string name, DsButton& button) {
  button.Owner().Name = std::move(name);
  return button.Owner().Add<Controller>();
}

}
