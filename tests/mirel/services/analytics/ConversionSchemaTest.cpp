/*
 * Tests the reading of the conversion table and the events that ad revenue sets off. The service
 * fetches its table first and then takes the revenue of one ad at a time; what it has added up
 * carries over to the next run.
 */
#include "mirel/services/analytics/ConversionSchema.h"

#include "mirel/services/analytics/ConversionSchemaService.h"
#include "tests/mirel/Reported.h"
#include "tests/mirel/SignedIn.h"

namespace Mirel::Analytics {

TEST(ConversionTable, IsReadWholeOrNotAtAll) {
  const std::string header = "conversion_value;min_event_revenue;max_event_revenue;optimization_event";
  struct {
    std::string text;
    bool read;
  } cases[] = {
      {header + "\r\n\r\n5;; 0.5 ", true},
      {"note;max_event_revenue;optimization_event;conversion_value;min_event_revenue\r\nx;5e-1;;+5", true},
      {" \r\n", false},
      {header + "\n5;0;0.5;", false},
      {header + "\r\n5;0;0.5;\r\n6;half;1;", false},
  };
  // Columns are found by name, so their order and an extra one don't matter. One bad row, such as
  // the one with "half", discards the whole table.
  for (auto& [text, read] : cases) {
    auto ranges = ReadConversionTable(text);
    ASSERT_EQ(ranges.has_value(), read) << text;
    if (!read) continue;
    auto& range = ranges->at(0);
    EXPECT_TRUE(range.ConversionValue == 5 && range.MaxEventrevenue == 0.5f && !range.OptimizationEvent) << text;
  }
}

using ConversionSchemaTest = SignedIn;

TEST_F(ConversionSchemaTest, ReportsEachAdsRangeAndEachLevelOnce) {
  Reported events(World);
  // Each call stands for a new run with a service of its own.
  auto report = [&](std::initializer_list<double> revenues) {
    auto& service = World.Add<ConversionSchemaService>();
    EXPECT_TRUE(World.Wait(service.Fetch()).Ok());
    for (double dollars : revenues) service.OnAdRevenueReceived(dollars);
    return events.Take();
  };
  EXPECT_EQ(report({0.125, -1, 0.125}), (Reported::Texts{"rev_1", "rev_2", "opt_1"}));

  Login.Config.Ads.ConversionSchemaUrl += ".missing";
  Configs.SetConfig(Login.Config);
  // The table's address no longer works, yet Fetch succeeds and events still come. An ad of 0.125
  // now gives rev_2, not rev_1, because the earlier sum counts.
  EXPECT_EQ(report({0.125, 0.25}), (Reported::Texts{"rev_2", "rev_3", "opt_2"}));
}

}
