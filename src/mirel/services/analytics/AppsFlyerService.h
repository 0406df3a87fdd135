#pragma once
#include "mirel/services/analytics/Conversion.h"
#include "pelto/boot/IBootable.h"
#include "pelto/service/BaseService.h"
#include "platform/object/Signal.h"

namespace Mirel::Analytics {

// The link started the game, or the player followed it while the game ran.
enum class Source { Conversion, AppOppened };

// Tells which link brought the player here.
class AppsFlyerService : public BaseService, public IBootable {
public:
  using BaseService::BaseService;

  // The boot calls the first function, then the second. Services subscribe between the two, so that they miss no link.
  void CreateAppsFlyerListeners();
  void SetManagerConversionDataListener();

  std::shared_ptr<Social::Conversion> ConversionData;  // null before CreateAppsFlyerListeners

  // Both signals carry the link's parameters as a JSON object of texts.
  struct {
    Signal<Source, const std::string&> OnConversionCallback, OnAttributionCallback;
  } ConversionDataListener;
};

}
