#pragma once
#include "mirel/widgets/alerts/ErrorAlertView.h"
#include "pelto/alert/BaseAlertController.h"

namespace Mirel::Alerts {

// The player can't close this alert.
class FatalErrorAlert : public BaseAlertController {
public:
  // The button opens an e-mail to support and then calls `contactUs`.
  void Setup(const std::string& bootObjectName, std::exception_ptr, std::function<void()> contactUs = {});
  void OnBackClick() override {}

protected:
  Task<> InnerShow() override { return Ready(); }
  Task<> Hide() override { return Ready(); }
};

extern const Template<FatalErrorAlert> FatalErrorAlertTemplate;

}
