/*
 * Passes start, pause and resume on to analytics at once, and returns finished tasks, so pausing
 * and resuming don't wait for anything here.
 */
#include "mirel/services/session/SessionService.h"

#include "mirel/services/analytics/MirelAnalyticsService.h"

namespace Mirel {

using Analytics::MirelAnalyticsService;

void SessionService::Start() { GetService<MirelAnalyticsService>().SessionBegin(); }

Task<> SessionService::DidPause() {
  GetService<MirelAnalyticsService>().app_to_background();
  return Ready();
}

Task<> SessionService::DidResume() {
  GetService<MirelAnalyticsService>().app_to_foreground();
  return Ready();
}

}
