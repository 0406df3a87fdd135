/*
 * Loads the stored conversion record, then connects the plugin's two callbacks to the signals that
 * other services listen to.
 */
#include "mirel/services/analytics/AppsFlyerService.h"

#include "pelto/database/Single.h"
#include "pelto/plugins/AppsFlyerManager.h"

namespace Mirel::Analytics {

void AppsFlyerService::CreateAppsFlyerListeners() { ConversionData = FirstOrNew<Social::Conversion>(Documents()); }

void AppsFlyerService::SetManagerConversionDataListener() {
  auto passOn = [](auto& signal, Source source) {
    // The signal is held by reference, so this service must outlive the listener. A callback
    // without data emits nothing.
    return [&signal, source](const AppsFlyerManager::Data& data) {
      if (data) signal.Emit(source, *data);
    };
  };
  GetPluginManager<AppsFlyerManager>()->SetConversionDataListener(
      {.OnConversionData = passOn(ConversionDataListener.OnConversionCallback, Source::Conversion),
       .OnAppOpenAttribution = passOn(ConversionDataListener.OnAttributionCallback, Source::AppOppened)});
}

}
