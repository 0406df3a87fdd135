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

// The server may have taken the coins of a charge although it hasn't answered. So the next charge of the same amount
// repeats the request and costs nothing more. The charges are stored for a later run.
class Charges {
public:
  explicit Charges(std::shared_ptr<Database> database) : database_(std::move(database)) {}

  bool MayBePaid(int coins) const { return FindUnanswered(coins) != nullptr; }
  Guid Begin(int coins);  // returns the id for the request
  // If `settled` is false, the next Begin of this amount repeats the charge.
  void End(const Guid& requestId, bool settled);

private:
  OpenCharges& Open() const;
  const Charge* FindUnanswered(int coins) const;

  std::shared_ptr<Database> database_;
  mutable std::shared_ptr<OpenCharges> open_;
  std::set<Guid> underWay_;
};

}
