#pragma once
#include "mirel/services/Mirel.h"
#include "platform/data/Guid.h"
#include "platform/time/DateTime.h"

namespace Mirel::Account {

struct AccountSummary {
  int PuzzlesSolved = 0;
  int ChamaStreak = 0;
  int Coins = 0;
  int Level = 0;
  Guid Token;  // gives access to the account, so it must never be logged
  DateTime LastAction, DateCreated;
  Guid Id;
};

}
