#pragma once
#include "mirel/services/Mirel.h"
#include "pelto/boot/IBootable.h"
#include "pelto/service/BaseService.h"

namespace Mirel::Analytics {

class AnalyticsService;

// What players do, one operation for each event, called as the event is.
class MirelAnalyticsService : public BaseService, public IBootable {
public:
  using BaseService::BaseService;

  void SetUserIdAndInitAppsflyer();
  void ForceSendAnalytics();

  void player_created();
  void loading_begin();
  void loading_end(int timeElapsed, bool consentShown);
  void SessionBegin();
  void app_to_background();
  void app_to_foreground();
  void XpEarnedDaily(int xpEarned, bool freshInstall, DateTime);

  void modal_gdpr_appeared_clicked();
  void view_privacy_policy();
  void view_terms();

  void modal_network_error_appeared(const ServiceResponse<>&, bool isUserInternetIssue, bool onBoot);
  void modal_fatal_error_appeared(const std::string& bootObjectName, const std::string& exception);
  void contact_us();

private:
  AnalyticsService& Events() const;
};

}
