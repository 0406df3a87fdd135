#pragma once
#include <functional>

#include "mirel/services/Mirel.h"
#include "pelto/app/IApplication.h"
#include "pelto/service/ServiceResponse.h"

// Alerts that several screens use.
namespace Mirel::Alerts {

using Action = std::function<void()>;

// Tells the player that something necessary has failed. The only button tries it again.
void ShowNotCancelableError(IApplication&, const ServiceResponse<>&, Action retry, bool onBoot = false);
void ShowCancelableError(IApplication&, const ServiceResponse<>&, Action retry, Action cancel = {});

// Tells the player that no program opens the address, and offers to copy it. Of an e-mail, its text is copied.
void OfferToCopy(IApplication&, const std::string& address);

// These alerts can't be closed, because the game can't be played.
void ShowUnderMaintenance(IApplication&, Action onOk);
void ShowForceUpdate(IApplication&, Action onOk);

}
