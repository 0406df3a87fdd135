#pragma once
#include "mirel/alerts/ErrorAlertView.h"

namespace Mirel::Alerts {

// An alert as the player can meet it, over what was there before.
void AddSample(Builder& page, ErrorModalType, bool canBeClosed = false);

}
