/*
 * Remembers charges without a final answer, so that a retry can send the same request id. Begin
 * reuses such a charge or adds a new one, and End removes it once it is settled. underWay_ isn't
 * stored, so after a restart each stored charge can be repeated.
 */
#include "mirel/services/coins/Charges.h"

namespace Mirel::Coins {

Guid Charges::Begin(int coins) {
  auto* earlier = FindUnanswered(coins);
  auto requestId = earlier ? earlier->RequestId : Guid::Random();
  // Two Begin(50) calls with no End between them get different ids, because FindUnanswered skips
  // charges that are under way.
  underWay_.insert(requestId);
  if (earlier) return requestId;

  Open().Charges.push_back({requestId, coins});
  SaveLater(database_, open_);
  return requestId;
}

void Charges::End(const Guid& requestId, bool settled) {
  underWay_.erase(requestId);
  if (!settled) return;
  std::erase_if(Open().Charges, [&](auto& charge) { return charge.RequestId == requestId; });
  SaveLater(database_, open_);
}

OpenCharges& Charges::Open() const {
  if (!open_) open_ = First<OpenCharges>(*database_);
  if (!open_) open_ = std::make_shared<OpenCharges>();
  return *open_;
}

const Charge* Charges::FindUnanswered(int coins) const {
  for (auto& charge : Open().Charges)
    if (charge.Coins == coins && !underWay_.contains(charge.RequestId)) return &charge;
  return nullptr;
}

}
