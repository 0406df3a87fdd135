#pragma once
#include "mirel/services/analytics/Conversion.h"
#include "pelto/boot/IBootable.h"
#include "pelto/service/BaseService.h"
#include "platform/object/Signal.h"

namespace Mirel::Analytics {

enum class Source { Conversion, AppOppened };  // the link started the game, or was followed while it ran

// Tells which link brought the player here.
class AppsFlyerService : public BaseService, public IBootable {
public:
  using BaseService::BaseService;

  // Whoever subscribes between these two steps of the boot misses nothing.
  void CreateAppsFlyerListeners();
  void SetManagerConversionDataListener();

  std::shared_ptr<Social::Conversion> ConversionData;  // none before the first step

  // They carry the link's parameters, as a JSON object of texts.
  struct {
    Signal<Source, const std::string&> OnConversionCallback, OnAttributionCallback;
  } ConversionDataListener;
};

}
