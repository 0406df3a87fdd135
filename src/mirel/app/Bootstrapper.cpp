#include "mirel/app/Bootstrapper.h"

#include "mirel/alerts/ErrorAlert.h"
#include "mirel/alerts/FatalErrorAlert.h"
#include "mirel/app/Application.h"
#include "mirel/launch/LaunchScene.h"
#include "mirel/loading/MirelLoadingController.h"

namespace Mirel {

BaseApplication& Bootstrapper::AddApplication(Node& home) { return home.Add<Mirel::Application>(); }

BaseLoadingController& Bootstrapper::AddLoadingController(Node& home) {
  return Loading::LoadingTemplate.Under(home);
}

void Bootstrapper::RegisterAlertControllers(AlertManager& alerts) {
  alerts.RegisterAlertControllerTemplate(Alerts::ErrorAlertTemplate);
  alerts.RegisterAlertControllerTemplate(Alerts::FatalErrorAlertTemplate);
}

Shared<ISceneData> Bootstrapper::GetFirstSceneData() { return Launch::LaunchSceneData(Application->Boot); }

}
