/*
 * Asks the store for a review, then launches the dialog, and counts it only if both answers are
 * Ok.
 */
#include "pelto/plugins/ReviewManager.h"

#include "platform/device/StandIn.h"

namespace Pelto {

namespace {

StandIn ReviewRequest("review-request");
StandIn ReviewLaunch("review-launch");

}

Task<> ReviewManager::ShowDialog() {
  if (co_await ReviewRequest.Answer() != Outcome::Ok) co_return;
  if (co_await ReviewLaunch.Answer() == Outcome::Ok) DialogsShown++;
}

}
