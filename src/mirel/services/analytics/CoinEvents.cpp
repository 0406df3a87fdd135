/*
 * Reports coins gained and spent, promo codes and the steps of the conversion table. The overloads
 * for sources, prizes and sinks only work out the origin and the amount, then hand over to the one
 * that takes a text. The conversion events go through TrackWithAttribution instead of Track.
 */
#include "mirel/services/analytics/EventWords.h"
#include "mirel/services/analytics/MirelAnalyticsService.h"
#include "mirel/services/values/CoinsSinkType.h"
#include "mirel/services/values/MemberName.h"
#include "pelto/analytics/AnalyticsEvent.h"
#include "wire/Prizes.h"

namespace Mirel::Analytics {

void MirelAnalyticsService::currency_received(Text origin, int amount) {
  Track("currency_received", {{"item_origin", origin}, {"currency_amount", amount}});
}

// Coins from the piggy bank have an event of their own, which also says how full it was.
void MirelAnalyticsService::currency_received(Wire::ReceivableSourceId source, int amount) {
  // A source without a word of its own is still reported, with an empty origin.
  if (source != Wire::ReceivableSourceId::PiggyBank) currency_received(ToEventName(source), amount);
}

void MirelAnalyticsService::currency_received(Wire::PrizeType prize, int coinAmount, bool doubled) {
  // The caller passes the amount before doubling: 50 coins doubled are reported as 100.
  currency_received(MemberName(prize), doubled ? 2 * coinAmount : coinAmount);
}

void MirelAnalyticsService::currency_spent(Coins::CoinsSinkType sink, int amount, const BasePuzzle* puzzle) {
  // `puzzle` may be null, and then the sink's name gets no suffix.
  bool hard = puzzle && puzzle->IsDailyHard();
  TrackCoinsSpent(MemberName(sink) + (hard ? "_hard" : ""), amount);
}

void MirelAnalyticsService::TrackCoinsSpent(Text origin, int amount) {
  // The item fields are sent blank, with an amount of 0; only the origin tells what the coins went
  // to.
  Track("currency_spent", {{"item_type", ""},
                           {"item_id", ""},
                           {"item_amount", 0},
                           {"currency_type", "coin"},
                           {"item_origin", origin},
                           {"currency_amount", amount}});
}

void MirelAnalyticsService::redeem_promo_code(Text code, Text result, Text codeType) {
  Track("redeem_promo_code", {{"shop_code", code}, {"code_status", result}, {"code_type", codeType}});
}

// The number becomes part of the event's name, so a ConversionValue of 7 sends "rev_7" without
// parameters.
void MirelAnalyticsService::ConversionSchemaRevenue(int index) {
  TrackWithAttribution("rev_" + std::to_string(index), {});
}

// Called only when the player reaches a higher level than before; level 2 sends "opt_2".
void MirelAnalyticsService::ConversionSchemaOptimization(int index) {
  TrackWithAttribution("opt_" + std::to_string(index), {});
}

}
