/*
 * Builds and fills the top of the completion screen: a coloured patch with the game's icon, the
 * result in words, and a line with the puzzle and its tag. Add creates the nodes without content,
 * and Init must follow to set pictures, colours and texts from the puzzle. Celebrate is a separate
 * step for a win, which pops the patch up and sets off the confetti that Add has prepared.
 */
#include "mirel/play/completion/ResultBannerController.h"

#include "mirel/services/locale/DateWords.h"
#include "mirel/services/values/GameFacts.h"
#include "pelto/design/DsImage.h"
#include "pelto/design/DsImageSolid.h"
#include "pelto/text/TextKeys.h"
#include "pelto/ui/TextController.h"
#include "platform/motion/Animate.h"
#include "platform/scene/ParticleSystem.h"

namespace Mirel::Play {

ResultBannerController& ResultBannerController::Add(Builder& column, Builder& sky) {
  auto lines = column.Column({.Padding = {.Bottom = 6}}).Named("ResultBanner");
  auto& banner = lines.Add<ResultBannerController>();

  auto stage = lines.Child("Stage", {.Height = 116});
  for (auto color : {"coin", "brand", "xp", "flame", "hard"}) banner.AddConfetti(sky, color);
  auto patch = stage.Pinned("Patch", {}, {105, 105}).Boxed("wash");
  banner.patch_ = patch.Here;
  banner.icon_ = patch.Filling("Icon", 17).Add<DsImage>("crossword");

  banner.resultText_ = lines.Text("huge", "");
  banner.resultText_->Owner().Name = "Result";
  auto puzzle = lines.Row({.Spacing = 10, .Stretch = false});
  banner.puzzleText_ = puzzle.Text("body", "");
  auto tag = puzzle.Row({.Padding = Margins::Of(10, 3), .Stretch = false}).Named("StatsTag").Boxed("tag");
  banner.tag_ = tag.Here;
  banner.tagText_ = tag.Text("tag", "", {.Color = "on-brand"});
  return banner;
}

// The colours fly differently, so that no two pieces cover each other.
void ResultBannerController::AddConfetti(Builder& sky, std::string_view color) {
  // The number of pieces made so far serves as the index, from 0 to 4 for the five colours. The
  // first flies at speeds from 130 to 400 in directions from -40 to 180, the last at 230 to 320 in
  // directions from 12 to 232.
  float variation = float(confetti_.size());
  ParticleStyle style{.StartColor = DsColorComponent(color).GetColor(),
                      .Burst = 14,
                      .Lifetime = {0.9f, 1.6f},
                      .Speed = {130 + 25 * variation, 400 - 20 * variation},
                      .Size = {10, 19},
                      .EndSize = 0.2f,
                      .Direction = {-40 + 13 * variation, 180 + 13 * variation},
                      .Gravity = {0, -640}};
  confetti_.emplace_back(sky.Pinned("Confetti", {}, {}).Add<ParticleSystem>(style));
}

void ResultBannerController::Init(const BasePuzzle& puzzle, bool victory) {
  auto& game = FactsOf(puzzle.Type());
  icon_->SetSprite(DsImageComponent(game.Name));
  patch_->Find<DsImageSolid>()->SetColor(DsColorComponent(victory ? "ok-wash" : "bad-wash"));
  resultText_->SetTextKey(victory ? TextKey::puzzle_complete_congrats : TextKey::puzzle_complete_lose);

  bool daily = puzzle.IsDailyRegularOrHard();
  std::string day = DayAndMonth(puzzle.Date);
  // A daily puzzle shows its title and date, and any other puzzle shows the word for unlimited
  // play in place of the date.
  puzzleText_->SetText(Words(game.Title) + " · " +
                       (daily ? day : Words(TextKey::modal_play_game_mode_unlimited_title)));
  // Outside the daily puzzles the tag is inactive, so the colour and text that are still set below
  // don't show.
  tag_->SetActive(daily);
  tag_->Find<DsImageSolid>()->SetColor(DsColorComponent(puzzle.IsDailyHard() ? "hard-face" : "brand-face"));
  tagText_->SetTextKey(puzzle.IsDailyHard() ? TextKey::stats_hard_tag : TextKey::stats_daily_tag);
}

void ResultBannerController::Celebrate() {
  // The patch is hidden at once, because the animation starts only after 0.1 seconds and the patch
  // would otherwise be seen at full size before it pops up.
  patch_->Place.SetScale(0);
  Animate(patch_).Scale(1, 0.4f).With(Ease::OutBack).After(0.1f).OnStart([this] {
    for (auto& confetti : confetti_) {
      // The position is read when the animation starts, not when the confetti is built, since the
      // patch may not have its place by then.
      confetti->Place().SetPosition(patch_->Place.Position());
      confetti->Play();
    }
  });
}

}
