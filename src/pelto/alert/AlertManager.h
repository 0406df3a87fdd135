/*
 * Gives typed access to alerts whose templates are stored by their type index. Registering wraps a
 * typed template in a function without the type, and creating casts the result back. An Init has
 * to come first, because the map of templates is null until then.
 */
#pragma once
#include <map>
#include <typeindex>

#include "pelto/alert/BaseAlertController.h"
#include "pelto/ui/Template.h"

namespace Pelto {

// Each scene has its own AlertManager. All of them know the same kinds of alerts.
class AlertManager : public Component, public IManager {
public:
  AlertManager& Init(IApplication&, BackManager&);
  // Copies the pointers of `main`, which must have been initialized already.
  AlertManager& Init(const AlertManager& main);

  template <std::derived_from<BaseAlertController> T>
  void RegisterAlertControllerTemplate(Template<T> kind) {
    Register(typeid(T), [kind](Node& canvas) -> BaseAlertController& { return kind.Under(canvas); });
  }

  template <std::derived_from<BaseAlertController> T>
  T& Create(BaseAlertController::BackCallback onBack = {}) {
    // The cast holds because the function stored under typeid(T) was made from a Template<T>.
    return static_cast<T&>(Make(typeid(T), NormalOrder, std::move(onBack)));
  }
  template <std::derived_from<BaseAlertController> T>
  T& CreateAboveAll(BaseAlertController::BackCallback onBack = {}) {
    return static_cast<T&>(Make(typeid(T), HighOrder, std::move(onBack)));
  }

private:
  // Both orders apply within the same sorting layer, and they are all that sets CreateAboveAll
  // apart from Create.
  static constexpr int NormalOrder = 30, HighOrder = 60;
  using Kind = std::function<BaseAlertController&(Node& canvas)>;
  using Kinds = std::map<std::type_index, Kind>;

  void Register(std::type_index, Kind);
  BaseAlertController& Make(std::type_index, int order, BaseAlertController::BackCallback);

  IApplication* application_ = nullptr;
  Ref<Pelto::BackManager> backManager_;
  std::shared_ptr<Kinds> alertControllers_;
};

}
