/*
 * Connects the collect button to Collect, and the double button to an ad that leads to
 * OnAdWatched.
 */
#include "mirel/widgets/rewards/RewardModal.h"

namespace Mirel::Dialogs {

void RewardModal::BindButtons(Ads::RewardedService rewarded) {
  View->CollectButton->SetClick([this] { Run(Collect()); });
  View->DoubleButton->SetClick([this, rewarded] {
    if (claiming_) return;
    // The dialog may be gone when the ad ends, so the Ref is tested first.
    rewarded->Show([self = Ref(*this)](bool earned) {
      if (earned && self) self->OnAdWatched();
    });
  });
}

}
