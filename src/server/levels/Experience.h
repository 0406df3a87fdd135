#pragma once
#include "server/api/Call.h"
#include "server/store/Player.h"
#include "wire/Progress.h"

namespace Server {

// The level that all the XP of a player makes. Each one takes longer than the one before, up to a point.
Wire::PlayerLevelModel LevelOf(int totalXp);

// A player's XP.
class Experience : public PlayerStore {
public:
  using PlayerStore::PlayerStore;
  static const char* const Tables;

  Wire::PlayerLevelModel Level() const;
  Wire::XpComputeResultModel DescribeGain(const Call&, int xp) const;  // of the XP that was added last

  void Add(const Call&, int xp);  // each level reached puts a receivable into the wallet
  void RaiseTo(int level);        // without the receivables

  // The XP that the player may have a second time for watching an ad. A new offer replaces the one before.
  void OfferAgain(int xp);
  int TakeOffer();

private:
  int Total() const;
  void SetTotal(int xp);
};

}
