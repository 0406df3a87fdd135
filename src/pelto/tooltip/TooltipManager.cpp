/*
 * Creates tooltips from registered templates, keeps at most one of them active and hides it on the
 * next press anywhere.
 */
#include "pelto/tooltip/TooltipManager.h"

#include <boost/core/demangle.hpp>

namespace Pelto {

Task<> BaseTooltipController::Show() {
  hidden_ = false;
  return InternalShow();
}

// The flag is set before InternalHide runs, so a repeated call, or one before the first Show, does
// nothing.
Task<> BaseTooltipController::Hide() { return std::exchange(hidden_, true) ? Ready() : InternalHide(); }

void TooltipManager::Created() {
  anyPress_.Started = [this](const Pointer&) { HideActive().Detach(); };
  anyPress_.EnableEverywhere();
}

void TooltipManager::Register(std::type_index type, Kind kind) {
  if (!registeredTooltips_.emplace(type, std::move(kind)).second)
    throw std::logic_error("There is a template already for the tooltip " + boost::core::demangle(type.name()) + ".");
}

BaseTooltipController* TooltipManager::Make(std::type_index type, Node& element) {
  // The element already has the active tooltip, so null tells the caller that no new one was made.
  if (active_ && active_->Owner().Parent() == &element) return nullptr;
  if (active_) active_->Owner().Destroy();

  auto kind = registeredTooltips_.find(type);
  if (kind == registeredTooltips_.end())
    throw std::invalid_argument("Tooltip \"" + boost::core::demangle(type.name()) + "\" não registrada.");
  active_ = kind->second(element);
  return active_.Get();
}

Task<> TooltipManager::HideActive() {
  // The copy keeps hold of this tooltip if Make replaces active_ during the wait, hence also the
  // second check before Destroy.
  auto tooltip = active_;
  if (!tooltip) co_return;
  co_await tooltip->Hide();
  if (tooltip) tooltip->Owner().Destroy();
}

}
