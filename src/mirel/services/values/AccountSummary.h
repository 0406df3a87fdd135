#pragma once
#include "mirel/services/Mirel.h"
#include "platform/data/Guid.h"
#include "platform/time/DateTime.h"

namespace Mirel::Account {

// What tells one account from another when the player has to choose.
struct AccountSummary {
  int PuzzlesSolved = 0;
  int ChamaStreak = 0;
  int Coins = 0;
  int Level = 0;
  Guid Token;  // opens the account: never to be logged
  DateTime LastAction, DateCreated;
  Guid Id;
};

}
