/*
 * Fills three cards with a ring, a number in it, a title and a second line: win rate, streak and
 * time. Add builds the cards once. Init then writes the first two from the statistics, while
 * ShowTime writes the third and the record tag, so the two calls don't depend on each other's
 * order.
 */
#include "mirel/play/completion/StatisticsController.h"

#include "mirel/services/locale/NumberWords.h"
#include "mirel/services/values/GameStatistics.h"
#include "mirel/widgets/controls/RingBarView.h"
#include "mirel/widgets/controls/Texts.h"
#include "pelto/design/DsImage.h"
#include "pelto/text/TextKeys.h"

namespace Mirel::Play {

namespace {

// 3 of 4 gives 0.75. A part above the whole is cut to 1, and a whole of 0 gives an empty ring
// instead of a division by zero.
double ShareOf(double part, double whole) { return whole > 0 ? std::min(part / whole, 1.0) : 0; }

Words WithUnit(TimeSpan time) {
  // 59 seconds get the unit for seconds, and 60 or more the one for minutes.
  auto unit = time.TotalSeconds() >= 60 ? TextKey::minutes_abbreviation : TextKey::puzzle_complete_seconds_abbreviation;
  return Filled(unit, std::string(GetPuzzleTimeFormatedString(time)));
}

}

StatisticsController::Card StatisticsController::Card::Add(Builder& row, const std::string& name, TextKey title,
                                                           std::string_view color) {
  auto box = row.Panel("card", {.Width = 0, .Grow = 1, .Padding = Margins::Of(8, 14), .Stretch = false});
  auto& ring = RingBarView::Add(box, 92, color);
  // The number fills the ring's own node, so that it stays centred inside the ring.
  auto& number = Builder(ring.Owner()).Filling(name, 16).Add<TextController>("card");
  number.SetTextAlignmentOptions({HorizontalAlignment::Center, VerticalAlignment::Middle});
  box.Text("card", title, {.Height = 32});
  auto& secondLine = box.Text("small", "", {.Height = 22});
  secondLine.Owner().Name = name + "Detail";
  return {.Box = box.Here, .Ring = ring, .Number = number, .SecondLine = secondLine};
}

void StatisticsController::Card::Show(const std::string& number, double fill, TextKey secondTitle,
                                      const std::string& secondNumber) const {
  Number->SetText(number);
  Ring->Init(float(fill));
  SecondLine->SetText(Labeled(Words(secondTitle), secondNumber));
}

StatisticsController& StatisticsController::Add(Builder& column) {
  auto row = column.Row({.Spacing = 12}).Named("Statistics");
  auto& cards = row.Add<StatisticsController>();
  cards.winRate_ = Card::Add(row, "WinRate", TextKey::puzzle_complete_win_percentage, "ok");
  cards.streak_ = Card::Add(row, "WinStreak", TextKey::puzzle_complete_current_streak, "flame");
  cards.time_ = Card::Add(row, "Time", TextKey::puzzle_complete_completion_time_label, "coin");

  // The tag is pinned to a corner of the card, so it takes no room in the column.
  auto tag = Builder(*cards.time_.Box).Pinned("NewRecord", Anchors::At(1, 1), {42, 42}, {-4, -6});
  tag.Add<DsImage>("trophy-gold");
  cards.newRecordTag_ = tag.Here;
  return cards;
}

void StatisticsController::Init(const IGameStatistic& statistic) {
  winRate_.Show(PercentWords(int(statistic.WinPercent)), ShareOf(statistic.WinPercent, 100),
                TextKey::puzzle_complete_total_played, std::to_string(statistic.GamesPlayed));
  streak_.Show(std::to_string(statistic.CurrentWinSequence),
               ShareOf(statistic.CurrentWinSequence, statistic.BestWinSequence), TextKey::puzzle_complete_best_streak,
               std::to_string(statistic.BestWinSequence));
}

// The nearer the time is to the best one, the fuller its ring. The ring of a lost puzzle is empty.
void StatisticsController::ShowTime(TimeSpan completion, TimeSpan best, bool won, bool newRecord) {
  // A best time of 60 seconds and a completion of 80 fill 0.75 of the ring. Equalling the best
  // fills it.
  double fill = won ? ShareOf(best.TotalSeconds(), completion.TotalSeconds()) : 0;
  // Without a measured time the whole card is hidden, though its texts are still set.
  time_.Box->SetActive(completion > TimeSpan());
  // A best time of zero means that there is none yet, so a dash stands in for it.
  time_.Show(GetPuzzleTimeFormatedString(completion), fill, TextKey::puzzle_complete_best_streak,
             best > TimeSpan() ? WithUnit(best) : Words("–"));
  newRecordTag_->SetActive(newRecord);
}

}
