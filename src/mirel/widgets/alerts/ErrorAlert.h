#pragma once
#include "mirel/widgets/alerts/ErrorAlertView.h"
#include "pelto/alert/BaseAlertController.h"
#include "pelto/service/ServiceResponse.h"

namespace Mirel::Alerts {

// An alert for whatever the player has to know at once.
class ErrorAlert : public BaseAlertController {
public:
  // With the response of what failed, if it was a call.
  void Setup(ErrorAlertView::Content, std::optional<ServiceResponse<>> = {}, bool onBoot = false);

protected:
  Task<> InnerShow() override { return Ready(); }  // the card shows itself
  Task<> Hide() override;

private:
  void Report(const ServiceResponse<>&, ErrorModalType, bool onBoot);
  void ContactUs(ErrorModalType, const std::optional<ServiceResponse<>>&);
};

extern const Template<ErrorAlert> ErrorAlertTemplate;

}
