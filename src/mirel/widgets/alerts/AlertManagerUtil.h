#pragma once
#include <functional>

#include "mirel/services/Mirel.h"
#include "pelto/app/IApplication.h"
#include "pelto/service/ServiceResponse.h"

// The alerts that all screens share.
namespace Mirel::Alerts {

using Action = std::function<void()>;

// Something failed that the player can't do without. The only way on is to try again.
void ShowNotCancelableError(IApplication&, const ServiceResponse<>&, Action retry, bool onBoot = false);
void ShowCancelableError(IApplication&, const ServiceResponse<>&, Action retry, Action cancel = {});

// These stay for good: the game is closed.
void ShowUnderMaintenance(IApplication&, Action onOk);
void ShowForceUpdate(IApplication&, Action onOk);

}
