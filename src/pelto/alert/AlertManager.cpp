/*
 * Creates alerts from templates that are registered by type. The first Init makes the map of
 * templates and the second shares it, so a kind registered through one manager is known to the
 * others at once.
 */
#include "pelto/alert/AlertManager.h"

#include <boost/core/demangle.hpp>

#include "platform/scene/Canvas.h"

namespace Pelto {

AlertManager& AlertManager::Init(IApplication& application, Pelto::BackManager& backManager) {
  application_ = &application;
  backManager_ = backManager;
  alertControllers_ = std::make_shared<Kinds>();
  return *this;
}

AlertManager& AlertManager::Init(const AlertManager& main) {
  application_ = main.application_;
  backManager_ = main.backManager_;
  alertControllers_ = main.alertControllers_;
  return *this;
}

void AlertManager::Register(std::type_index type, Kind kind) {
  // A second template for the type throws, and the first one stays in place.
  if (!alertControllers_->emplace(type, std::move(kind)).second)
    throw std::logic_error("There is a template already for the alert " + boost::core::demangle(type.name()) + ".");
}

BaseAlertController& AlertManager::Make(std::type_index type, int order, BaseAlertController::BackCallback onBack) {
  auto kind = alertControllers_->find(type);
  if (kind == alertControllers_->end())
    throw std::logic_error("There is no template for the alert " + boost::core::demangle(type.name()) + ".");

  auto& canvas = Owner().AddChild("Alert");
  // The canvas stays inactive until the alert's Show, so the alert isn't seen before its fields
  // are set.
  canvas.SetActive(false);
  canvas.Add<Canvas>(order, SortingLayer::TutorialOverlay);
  auto& alert = kind->second(canvas);
  alert.application_ = application_;
  alert.Canvas = canvas.Find<Canvas>();
  alert.backManager_ = backManager_;
  alert.onBack_ = std::move(onBack);
  // Registration comes after onBack_ is set, because OnBackClick reads it.
  backManager_->Register(alert);
  return alert;
}

}
