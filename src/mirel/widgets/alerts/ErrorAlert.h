/*
 * Declares the alert controller that sits on the same object as its ErrorAlertView, which it fills
 * and hides.
 */
#pragma once
#include "mirel/widgets/alerts/ErrorAlertView.h"
#include "pelto/alert/BaseAlertController.h"
#include "pelto/service/ServiceResponse.h"

namespace Mirel::Alerts {

class ErrorAlert : public BaseAlertController {
public:
  // `onBoot` only goes into the report, so it has no effect without a response.
  void Setup(ErrorAlertView::Content, std::optional<ServiceResponse<>> = {}, bool onBoot = false);

protected:
  Task<> InnerShow() override { return Ready(); }  // the card has its own animation
  Task<> Hide() override;

private:
  void Report(const ServiceResponse<>&, ErrorModalType, bool onBoot);
  void ContactUs(ErrorModalType, const std::optional<ServiceResponse<>>&);
};

extern const Template<ErrorAlert> ErrorAlertTemplate;

}
