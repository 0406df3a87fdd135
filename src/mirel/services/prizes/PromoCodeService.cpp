/*
 * Sends a promo code through the payments channel and hands the mission in the answer to
 * MissionsService as the current seasonal one. If the request fails, the missions stay as they
 * are.
 */
#include "mirel/services/prizes/PromoCodeService.h"

#include "mirel/services/missions/MissionsService.h"
#include "wire/api/MirelApiEndpoint.h"

namespace Mirel::Coins {

Task<ServiceResponse<Wire::PromoCodeResultModel>> PromoCodeService::RedeemCode(std::string code) {
  HttpData data{{"code", code}};
  auto answer =
      co_await payments_.Post<Wire::PromoCodeResultModel>(&Api(), Wire::MirelApiEndpoint.PromoCodeRedeem, data);
  if (answer.Fail()) co_return Failure(answer);

  GetService<Missions::MissionsService>().SetCurrentSeasonalMission(answer.Record->RedeemedMission);
  co_return Success(*answer.Record, answer);
}

}
