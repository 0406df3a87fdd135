#include "pelto/alert/AlertManager.h"

#include <boost/core/demangle.hpp>

#include "platform/scene/Canvas.h"

namespace Pelto {

AlertManager& AlertManager::Init(IApplication& application, Pelto::BackManager& backManager) {
  Application = &application;
  BackManager = backManager;
  AlertControllers = std::make_shared<Kinds>();
  return *this;
}

AlertManager& AlertManager::Init(const AlertManager& main) {
  Application = main.Application;
  BackManager = main.BackManager;
  AlertControllers = main.AlertControllers;
  return *this;
}

void AlertManager::Register(std::type_index type, Kind kind) {
  if (!AlertControllers->emplace(type, std::move(kind)).second)
    throw std::logic_error("There is a template already for the alert " + boost::core::demangle(type.name()) + ".");
}

BaseAlertController& AlertManager::Make(std::type_index type, int order, BaseAlertController::BackCallback onBack) {
  auto kind = AlertControllers->find(type);
  if (kind == AlertControllers->end())
    throw std::logic_error("There is no template for the alert " + boost::core::demangle(type.name()) + ".");

  auto& canvas = Owner().AddChild("Alert");
  canvas.SetActive(false);
  canvas.Add<Canvas>(order, SortingLayer::TutorialOverlay);
  auto& alert = kind->second(canvas);
  alert.Application = Application;
  alert.Canvas = canvas.Find<Canvas>();
  alert.BackManager = BackManager;
  alert.OnBack = std::move(onBack);
  BackManager->Register(alert);
  return alert;
}

}
