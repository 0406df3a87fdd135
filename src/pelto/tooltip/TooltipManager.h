#pragma once
#include <map>
#include <typeindex>

#include "pelto/app/Providers.h"
#include "pelto/tooltip/BaseTooltipController.h"
#include "pelto/ui/Template.h"
#include "platform/input/PointerAction.h"

namespace Pelto {

// Shows one tooltip at a time. It disappears with the next press anywhere.
class TooltipManager : public Component, public IManager {
public:
  template <std::derived_from<BaseTooltipController> T>
  void RegisterTooltipControllerTemplate(Template<T> kind) {
    Register(typeid(T), [kind](Node& element) -> BaseTooltipController& { return kind.Under(element); });
  }

  // Creates a tooltip, which the caller shows. Returns null if the element has a tooltip already.
  template <std::derived_from<BaseTooltipController> T>
  T* Create(Node& element) {
    return static_cast<T*>(Make(typeid(T), element));
  }

protected:
  void Created() override;

private:
  using Kind = std::function<BaseTooltipController&(Node& element)>;
  void Register(std::type_index, Kind);
  BaseTooltipController* Make(std::type_index, Node& element);
  Task<> HideActive();

  std::map<std::type_index, Kind> registeredTooltips_;
  Ref<BaseTooltipController> active_;
  PointerAction anyPress_;
};

}
