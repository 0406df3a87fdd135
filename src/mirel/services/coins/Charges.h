#pragma once
#include <set>

#include "mirel/services/Mirel.h"
#include "pelto/database/SaveLater.h"
#include "pelto/json/Describe.h"
#include "platform/data/Guid.h"

namespace Mirel::Coins {

struct Charge {
  Guid RequestId;
  int Coins = 0;
};
BOOST_DESCRIBE_STRUCT(Charge, (), (RequestId, Coins))

struct OpenCharges {
  static constexpr std::string_view StoreName = "Tav.Mirel.Domain.OpenCharges";

  Guid Id;
  std::vector<Charge> Charges;
};
BOOST_DESCRIBE_STRUCT(OpenCharges, (), (Id, Charges))

// The charges that have no answer yet. The server may have taken the coins, so the next charge of the same amount is
// the same request and costs nothing more. They are stored: the game may be closed before the player tries again.
class Charges {
public:
  explicit Charges(std::shared_ptr<Database> database) : database_(std::move(database)) {}

  bool MayBePaid(int coins) const { return FindUnanswered(coins) != nullptr; }
  Guid Begin(int coins);                          // gives the request's id
  void End(const Guid& requestId, bool settled);  // unless it is settled, it can be begun again

private:
  OpenCharges& Open() const;
  const Charge* FindUnanswered(int coins) const;

  std::shared_ptr<Database> database_;
  mutable std::shared_ptr<OpenCharges> open_;
  std::set<Guid> underWay_;
};

}
