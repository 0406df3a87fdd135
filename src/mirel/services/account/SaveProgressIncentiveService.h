#pragma once
#include "mirel/services/account/SaveProgressIncentiveData.h"
#include "pelto/service/BaseService.h"

namespace Wire {
struct SaveProgressModalModel;
}

namespace Mirel::Account {

// Decides when a player with a streak is invited to sign in, so that nothing gets lost.
class SaveProgressIncentiveService : public BaseService {
public:
  using BaseService::BaseService;

  bool ShouldShowModal();
  bool ShouldShowDontAsk();
  const SaveProgressIncentiveData& ReadOnlyData() { return Data(); }

  void OnStreakUpdate();            // the player has just seen the streak grow
  void OnModalShown(bool dontAsk);  // and was declined

  // For developers.
  void DebugSetValues(int showIteration, int streak, bool dontAsk);
  std::shared_ptr<const Wire::SaveProgressModalModel> DebugConfig;  // if set, it holds in place of the server's

private:
  SaveProgressIncentiveData& Data();
  const Wire::SaveProgressModalModel& Rules() const;

  std::shared_ptr<SaveProgressIncentiveData> data_;
};

}
