#pragma once
#include "mirel/services/Mirel.h"
#include "pelto/json/Describe.h"
#include "platform/data/Guid.h"

namespace Mirel::Account {

// How often the player was asked to sign in, so that nothing gets lost.
struct SaveProgressIncentiveData {
  static constexpr std::string_view StoreName = "Tav.Mirel.Domain.SaveProgressIncentiveData";

  Guid Id;
  int TotalAmountShown = 0;
  int CurrentShowIteration = 0;
  int CurrentStreak = 0;  // since it was last shown
  bool DontAskCheck = false;
};
BOOST_DESCRIBE_STRUCT(SaveProgressIncentiveData, (),
                      (Id, TotalAmountShown, CurrentShowIteration, CurrentStreak, DontAskCheck))

}
