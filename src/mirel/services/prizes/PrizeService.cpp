/*
 * Keeps the player's open prizes in memory and claims them at the server. SetPrizes replaces the
 * whole list, either with data from a caller or with the answer to RequestPrizes. ClaimPrize
 * accepts only an id from this list, and passes what the server grants on to the wallet, the
 * missions and the badges before it removes the prize.
 */
#include "mirel/services/prizes/PrizeService.h"

#include "mirel/services/coins/WalletService.h"
#include "mirel/services/missions/BadgesService.h"
#include "mirel/services/missions/MissionsService.h"
#include "wire/api/MirelApiEndpoint.h"

namespace Mirel::Coins {

using Wire::MirelApiEndpoint;

namespace {

// A prize may hold several items of one type: coins of 10 and 5 give 15. Without a matching item
// the sum is 0.
int AmountOf(const Prize& prize, Wire::PrizeItemType type) {
  int sum = 0;
  for (auto& item : prize.Items)
    if (item.Type == type) sum += item.Value;
  return sum;
}

}

int CoinAmount(const Prize& prize) { return AmountOf(prize, Wire::PrizeItemType::Coins); }
int ExpAmount(const Prize& prize) { return AmountOf(prize, Wire::PrizeItemType::Xp); }

bool PrizeService::HasPrizes() const {
  // Prizes of the type Unknown stay in the list, since SetPrizes lets them through, but they don't
  // count here.
  return std::ranges::any_of(prizes_, [](auto& prize) { return prize.Origem != PrizeType::Unknown; });
}

bool PrizeService::Holds(const Guid& prizeId) const { return std::ranges::count(prizes_, prizeId, &Prize::Id) > 0; }

const Prize* PrizeService::GetFirstPrizeByType(PrizeType type) const {
  auto found = std::ranges::find(prizes_, type, &Prize::Origem);
  return found == prizes_.end() ? nullptr : &*found;
}

void PrizeService::SetPrizes(Wire::PrizesListModel prizes) {
  using enum PrizeType;
  constexpr PrizeType known[] = {Unknown, Meta, Estrela, PlayTestFeedback};
  prizes_ = std::move(prizes.PrizesList);
  std::erase_if(prizes_, [&](auto& prize) { return !std::ranges::count(known, prize.Origem); });
}

Task<ServiceResponse<>> PrizeService::RequestPrizes() {
  auto answer = co_await Api().Post<Wire::PrizesListModel>(MirelApiEndpoint.PrizesGet);
  // After a failed request the earlier list stays in place.
  if (answer.Ok()) SetPrizes(*answer.Record);
  co_return answer;
}

Task<ServiceResponse<Wire::XpComputeResultModel>> PrizeService::ClaimPrize(Guid prizeId, bool doubled) {
  // This is checked before anything is sent, so an unknown id never reaches the server.
  if (!Holds(prizeId)) throw std::logic_error(fmt::format("Prize Id {} not found.", prizeId.ToString()));

  HttpData data{{"prizeId", prizeId}, {"doubled", doubled}};
  auto answer = co_await payments_.Post<Wire::ClaimPrizeResult>(&Api(), MirelApiEndpoint.PrizesClaim, data);
  // On failure nothing has changed locally, and the prize can still be claimed again.
  if (answer.Fail()) co_return Failure(answer);

  auto& claim = *answer.Record;
  GetService<WalletService>().UpdateWallet(claim.PlayerCarteira);
  auto& missions = GetService<Missions::MissionsService>();
  missions.UpdateMissionsState(claim.XpComputeResult, std::nullopt, {});
  missions.MarkOutOfDate();  // the prize's experience may have completed a mission
  for (auto& badge : claim.Badges)
    GetService<Missions::BadgesService>().AddToBadges(Wire::PlayerBadgeModel{
        .Badge = badge.Id, .Identificador = badge.Identificador, .Name = badge.Name, .Image = badge.Image});
  // The prize is looked up by its id once more, because the list may have been replaced while the
  // request was under way. If it is gone already, nothing happens.
  std::erase_if(prizes_, [&](auto& prize) { return prize.Id == prizeId; });
  co_return Success(claim.XpComputeResult, answer);
}

}
