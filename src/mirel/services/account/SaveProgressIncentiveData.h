/*
 * Holds what is remembered between starts about inviting the player to save the progress: how
 * often it was done, how far the streak has grown since, and whether the player wants no more
 * invitations.
 */
#pragma once
#include "mirel/services/Mirel.h"
#include "pelto/json/Describe.h"
#include "platform/data/Guid.h"

namespace Mirel::Account {

struct SaveProgressIncentiveData {
  static constexpr std::string_view StoreName = "Tav.Mirel.Domain.SaveProgressIncentiveData";

  Guid Id;
  int TotalAmountShown = 0;
  // Zero means that no invitation has been declined yet, which selects the rule for the first one.
  int CurrentShowIteration = 0;
  int CurrentStreak = 0;  // how often the streak has grown since the last invitation
  bool DontAskCheck = false;
};
BOOST_DESCRIBE_STRUCT(SaveProgressIncentiveData, (),
                      (Id, TotalAmountShown, CurrentShowIteration, CurrentStreak, DontAskCheck))

}
