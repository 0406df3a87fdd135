#pragma once
#include "mirel/services/account/SaveProgressIncentiveData.h"
#include "pelto/service/BaseService.h"

namespace Wire {
struct SaveProgressModalModel;
}

namespace Mirel::Account {

// Decides when a player with a streak is invited to sign in, which saves the progress.
class SaveProgressIncentiveService : public BaseService {
public:
  using BaseService::BaseService;

  bool ShouldShowModal();
  bool ShouldShowDontAsk();
  const SaveProgressIncentiveData& ReadOnlyData() { return Data(); }

  void OnStreakUpdate();            // called when the player has seen the streak grow
  void OnModalShown(bool dontAsk);  // called when the player has declined the invitation

  void DebugSetValues(int showIteration, int streak, bool dontAsk);
  std::shared_ptr<const Wire::SaveProgressModalModel> DebugConfig;  // replaces the server's rules if it is set

private:
  SaveProgressIncentiveData& Data();
  const Wire::SaveProgressModalModel& Rules() const;

  std::shared_ptr<SaveProgressIncentiveData> data_;
};

}
