#pragma once
#include "server/api/Call.h"
#include "server/store/Player.h"
#include "wire/Progress.h"

namespace Server {

// Returns the level for the player's total XP. Each level needs more XP than the one before, up to a limit.
Wire::PlayerLevelModel LevelOf(int totalXp);

class Experience : public PlayerStore {
public:
  using PlayerStore::PlayerStore;
  static const char* const Tables;

  Wire::PlayerLevelModel Level() const;
  Wire::XpComputeResultModel DescribeGain(const Call&, int xp) const;  // describes what the last added XP have changed

  void Add(const Call&, int xp);  // each new level puts a receivable into the wallet
  void RaiseTo(int level);        // puts no receivables into the wallet

  // The player can get this XP a second time by watching an ad. A new offer replaces the one before.
  void OfferAgain(int xp);
  int TakeOffer();

private:
  int Total() const;
  void SetTotal(int xp);
};

}
