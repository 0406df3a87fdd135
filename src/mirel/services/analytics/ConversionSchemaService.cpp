/*
 * Adds ad revenue to a stored total and reports the range that the total, not the single ad, lies
 * in. Fetch must run first, as it loads the table and the total; until then amounts are ignored.
 */
#include "mirel/services/analytics/ConversionSchemaService.h"

#include "mirel/services/analytics/ConversionSchema.h"
#include "mirel/services/analytics/MirelAnalyticsService.h"
#include "mirel/services/config/ConfigService.h"
#include "pelto/database/SaveLater.h"
#include "wire/api/MirelSupportCode.h"

namespace Mirel::Analytics {

Task<ServiceResponse<>> ConversionSchemaService::Fetch() {
  schema_ = FirstOrNewLater<ConversionDomain>(Utils.Database);
  totals_ = FirstOrNewLater<ConversionAcumulado>(Utils.Database);

  auto url = GetService<Config::ConfigService>().Config().Ads.ConversionSchemaUrl;
  // Without an address the reports are off: a null `schema_` makes OnAdRevenueReceived return at
  // once.
  if (url.empty())
    schema_ = nullptr;
  else if (url != schema_->Version)
    co_await Download(url);
  co_return Success();
}

Task<> ConversionSchemaService::Download(std::string url) {
  auto page = co_await Http().GetString(url, Wire::MirelSupportCode::ConversionSchemaGet);
  if (page.Fail()) co_return;
  auto ranges = ReadConversionTable(page.Data.value_or(""));
  if (!ranges) co_return Log::Error("The conversion table can't be read: {}", ranges.error());

  // Set only after the table could be read. After a failure the addresses still differ, so the
  // next Fetch tries again.
  schema_->Version = url;
  schema_->ConversionDataList = std::move(*ranges);
  SaveLater(Utils.Database, schema_);
}

void ConversionSchemaService::OnAdRevenueReceived(double dollars) {
  // NaN is refused too, because once added it would stay in the total for good.
  if (!schema_ || !schema_->Enabled() || !std::isfinite(dollars) || dollars < 0) return;
  totals_->CurrentRevenue += dollars;

  if (auto* range = schema_->RangeOf(totals_->CurrentRevenue)) {
    auto& analytics = GetService<MirelAnalyticsService>();
    analytics.ConversionSchemaRevenue(range->ConversionValue);
    // An empty OptimizationEvent compares less than any number, so it reports nothing. A level is
    // sent only when it rises: after 2, neither 1 nor 2 is sent again, and a jump from 0 to 3
    // sends only 3.
    if (range->OptimizationEvent > totals_->CurrentOptEvent) {
      totals_->CurrentOptEvent = *range->OptimizationEvent;
      analytics.ConversionSchemaOptimization(totals_->CurrentOptEvent);
    }
  }
  SaveLater(Utils.Database, totals_);
}

}
