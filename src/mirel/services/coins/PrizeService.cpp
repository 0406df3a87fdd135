/*
 * Replaces the waiting prizes with the server's list, minus those whose origin isn't listed as
 * known here.
 */
#include "mirel/services/coins/PrizeService.h"

namespace Mirel::Coins {

void PrizeService::SetPrizes(Wire::PrizesListModel prizes) {
  using enum Wire::PrizeType;
  constexpr Wire::PrizeType known[] = {Unknown, Meta, Estrela, PlayTestFeedback};
  Waiting = std::move(prizes.PrizesList);
  std::erase_if(Waiting, [&](const auto& prize) { return !std::ranges::count(known, prize.Origem); });
}

}
