/*
 * Registers the three debug services with the application, hands the crash action to the first of
 * them, and adds a node with the debug overlay below the application's owner.
 */
#include "mirel/debug/DeveloperTools.h"

#include "mirel/debug/DebugBootService.h"
#include "mirel/debug/DebugOverlay.h"
#include "mirel/debug/DebugPlayerService.h"
#include "mirel/debug/DebugService.h"
#include "pelto/app/BaseApplication.h"

namespace Mirel::Debug {

void DeveloperTools::operator()(BaseApplication& application, const ServiceUtils& utils) const {
  application.AddService<DebugService>(utils)->Crash = Crash;
  application.AddService<DebugBootService>(utils);
  application.AddService<DebugPlayerService>(utils);
  application.Owner().AddChild("DebugOverlay").Add<DebugOverlay>(application);
}

}
