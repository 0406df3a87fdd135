#pragma once
#include <functional>

#include "mirel/services/Mirel.h"
#include "pelto/app/IApplication.h"
#include "pelto/service/ServiceResponse.h"

namespace Mirel::Alerts {

using Action = std::function<void()>;

void ShowNotCancelableError(IApplication&, const ServiceResponse<>&, Action retry, bool onBoot = false);
void ShowCancelableError(IApplication&, const ServiceResponse<>&, Action retry, Action cancel = {});

// Offers to copy an address that no program opens. Of an e-mail, the text is copied.
void OfferToCopy(IApplication&, const std::string& address);

// These alerts can't be closed, because the game can't be played.
void ShowUnderMaintenance(IApplication&, Action onOk);
void ShowForceUpdate(IApplication&, Action onOk);

}
