/*
 * Sorts wins by number of attempts into labelled bars, then lays these out as rows of a card.
 */
#include "mirel/play/completion/AttemptsChart.h"

#include "pelto/ui/TextController.h"

namespace Mirel::Play {

namespace {

constexpr float Stub = 0.05f;

void AddBar(Builder& card, const AttemptsChart::Bar& bar) {
  auto row = card.Row({.Height = 28, .Spacing = 12}).Named("Bar-" + bar.Label);
  auto style = bar.Highlighted ? "card" : "small";
  row.Text(style, bar.Label, {.Align = HorizontalAlignment::Left, .Width = 30});

  auto color = bar.Highlighted ? "ok" : bar.Wins > 0 ? "faint" : "line";
  auto fill = row.Child("Track", {.Grow = 1}).Filling("Fill", bar.Highlighted ? 0 : 3).Boxed("track", color);
  fill.Here.Place.SetAnchors({{0, 0}, {bar.Length, 1}});
  row.Text(style, std::to_string(bar.Wins), {.Align = HorizontalAlignment::Right, .Width = 44}).Owner().Name = "Wins";
}

}

std::vector<AttemptsChart::Bar> AttemptsChart::Bars() const {
  std::vector<Bar> bars;
  for (int attempts = First; attempts <= Last; attempts++) bars.push_back({.Label = std::to_string(attempts)});
  if (OpenBelow) bars.front().Label += "-";
  bars.back().Label += "+";

  // Clamping folds outliers into the end bars: with First 1 and Last 7, a win in 9 attempts goes
  // to index 6. First must not exceed Last.
  auto barOf = [&](int attempts) -> Bar& { return bars[std::clamp(attempts, First, Last) - First]; };
  for (auto [attempts, wins] : Wins) barOf(attempts).Wins += wins;
  if (JustWon) barOf(*JustWon).Highlighted = true;

  // At least 1, so that a chart without wins doesn't divide by zero.
  int highest = std::max(1, std::ranges::max(bars, {}, &Bar::Wins).Wins);
  // The highest bar gets 1, and one without wins keeps the stub. With 5 wins and a highest of 10,
  // the length is 0.05 + 0.95 * 0.5 = 0.525.
  for (auto& bar : bars) bar.Length = Stub + (1 - Stub) * float(bar.Wins) / float(highest);
  return bars;
}

void AddAttemptsChart(Builder& column, const AttemptsChart& chart) {
  auto card = column.Panel("card", {.Spacing = 6, .Padding = Margins::Of(24, 18)}).Named("AttemptsChart");
  card.Text("card", chart.Title, {.Height = 34});
  for (auto& bar : chart.Bars()) AddBar(card, bar);
}

}
