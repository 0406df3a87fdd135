#include "pelto/tooltip/TooltipManager.h"

#include <boost/core/demangle.hpp>

namespace Pelto {

Task<> BaseTooltipController::Show() {
  Hidden = false;
  return InternalShow();
}

Task<> BaseTooltipController::Hide() { return std::exchange(Hidden, true) ? Ready() : InternalHide(); }

void TooltipManager::Created() {
  AnyPress.Started = [this](const Pointer&) { HideActive().Detach(); };
  AnyPress.EnableEverywhere();
}

void TooltipManager::Register(std::type_index type, Kind kind) {
  if (!RegisteredTooltips.emplace(type, std::move(kind)).second)
    throw std::logic_error("There is a template already for the tooltip " + boost::core::demangle(type.name()) + ".");
}

BaseTooltipController* TooltipManager::Make(std::type_index type, Node& element) {
  if (Active && Active->Owner().Parent() == &element) return nullptr;
  if (Active) Active->Owner().Destroy();

  auto kind = RegisteredTooltips.find(type);
  if (kind == RegisteredTooltips.end())
    throw std::invalid_argument("Tooltip \"" + boost::core::demangle(type.name()) + "\" não registrada.");
  Active = kind->second(element);
  return Active.Get();
}

Task<> TooltipManager::HideActive() {
  auto tooltip = Active;
  if (!tooltip) co_return;
  co_await tooltip->Hide();
  if (tooltip) tooltip->Owner().Destroy();
}

}
