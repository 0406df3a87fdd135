/*
 * Shows a level and animates the XP gained on it. The state is the pair from_ and to_:
 * InitCompleted sets both to one level, and SetGoal then moves only to_, which newXp_ previews
 * behind xpBar_. DoubleXp therefore belongs between InitForAnimation and Animate. Animate sends
 * off the stars and fills the bar a second later.
 */
#include "mirel/play/completion/LevelCompleteController.h"

#include "mirel/widgets/controls/LevelBarVfx.h"
#include "mirel/widgets/controls/Texts.h"
#include "pelto/design/DsImage.h"
#include "pelto/design/DsImageSolid.h"
#include "pelto/effects/GlintraUfoGenerator.h"
#include "pelto/text/TextKeys.h"
#include "pelto/ui/ProgressBar.h"
#include "platform/motion/Animate.h"
#include "platform/ui/CanvasGroup.h"
#include "platform/ui/ScrollView.h"

namespace Mirel::Play {

LevelCompleteController& LevelCompleteController::Add(Builder& column) {
  auto card = column.Panel("card", {.Spacing = 10, .Padding = Margins::Of(22, 17), .Members = Align::Left});
  auto& block = card.Named("LevelCard").Add<LevelCompleteController>();
  block.AddTitle(card);
  block.AddBar(card);
  block.expReward_ = card.Text("small", "");
  block.expReward_->Owner().Name = "XpLeft";
  // The stars fly from expEarned_ to star_, so AddTitle must have set both by now.
  block.stars_ = card.Add<GlintraUfoGenerator>(
      UfoSettings{.Ufo = StarUfo, .From = block.expEarned_->Owner(), .To = *block.star_, .InstancingDelay = 0.06f});
  return block;
}

void LevelCompleteController::AddTitle(Builder& card) {
  auto row = card.Row({.Spacing = 8, .Stretch = false});
  star_ = row.Icon("star", 30).Owner();
  levelIndicator_ = row.Text("strong", "");
  levelIndicator_->Owner().Name = "LevelReached";
  row.Gap();
  expEarned_ = row.Text("strong", "", {.Color = "xp"});
  expEarned_->Owner().Name = "XpEarned";
}

void LevelCompleteController::AddBar(Builder& card) {
  auto place = card.Child("XpBar", {.Height = 19});
  newXp_ = place.Progress("xp", 0, {});
  newXp_->Place().Fill();
  newXp_->Owner().Children().front()->Add<CanvasGroup>().SetAlpha(0.35f);

  auto& front = place.Progress("xp", 0, {});
  front.Place().Fill();
  // The clear color lets the paler newXp_ show through where the front bar isn't filled yet.
  front.Find<DsImageSolid>()->SetColor(DsColorComponent("clear"));
  xpBar_ = front.Owner().Add<LevelBarVfx>();
}

void LevelCompleteController::InitCompleted(const Wire::PlayerLevelModel& level) {
  from_ = to_ = level;
  ShowLevel(level.Level, level.XpLeftToLevelUp);
  xpBar_->SetXp(float(level.Progress));
  newXp_->SetValue(float(level.Progress));
}

void LevelCompleteController::InitForAnimation(const Wire::PlayerLevelModel& previous,
                                               const Wire::PlayerLevelModel& current, int expGained) {
  InitCompleted(previous);
  // Without a gain the text is empty, so no "0 XP" appears beside the level.
  SetGoal(current, expGained > 0 ? Filled(TextKey::xp_overlay_puzzle_complete, expGained) : Words());
}

void LevelCompleteController::DoubleXp(const Wire::PlayerLevelModel& current, int expGained) {
  SetGoal(current, Filled(TextKey::xp_overlay_puzzle_complete, expGained));
}

void LevelCompleteController::SetGoal(const Wire::PlayerLevelModel& level, std::string expEarned) {
  to_ = level;
  expEarned_->SetText(std::move(expEarned));
  // If a level is gained, the paler bar first fills the rest of the old level. FillBar sets it to
  // the final progress when the last stretch starts.
  newXp_->SetValue(to_.Level > from_.Level ? 1 : float(to_.Progress));
}

void LevelCompleteController::ShowLevel(int level, int xpLeft) {
  levelIndicator_->SetText(Filled(TextKey::level_header, level));
  expReward_->SetText(Filled(TextKey::level_xp_needed_new, xpLeft, level + 1));
}

void LevelCompleteController::Animate() {
  FlyStars();
  Sequence(*this).Wait(1).Call([this] { FillBar(); });
  // With a new level the count would run between numbers of different levels, so FillBar updates
  // the text at each level instead.
  if (to_.Level == from_.Level) CountXpLeft();
}

// The page can't be scrolled while the stars fly. Otherwise they would miss their badge.
void LevelCompleteController::FlyStars() {
  constexpr int Stars = 6;
  Ref scroll = *FindAbove<ScrollView>();
  scroll->SetEnabled(false);
  // Either signal must bring scrolling back, or the page would stay locked.
  for (auto* end : {&stars_->OnComplete, &stars_->Fallback})
    end->Subscribe(*this, [scroll] { scroll->SetEnabled(true); });
  stars_->OnFirstTargetReached.Subscribe(*this, [this] { Platform::Animate(star_).PunchScale({0.5f, 0.5f}, 0.4f); });
  stars_->StartUfos(Stars);
  Platform::Animate(expEarned_).PunchScale({0.25f, 0.25f}, 0.4f);
}

void LevelCompleteController::FillBar() {
  xpBar_->Setup({});
  float start = float(from_.Progress), end = float(to_.Progress);
  // Each gained level takes one run to the full bar, and a last run leads to the final progress.
  // From level 3 at 0.6 to level 5 at 0.2, the runs are 0.6 to 1, 0 to 1 and 0 to 0.2. The
  // exchange makes the runs after the first start at 0.
  for (int level = from_.Level + 1; level <= to_.Level; level++)
    xpBar_->GainXp(std::exchange(start, 0), 1, [this, level] { ShowLevel(level, to_.XpLeftToLevelUp); });
  xpBar_->GainXp(start, end, /*onComplete=*/{}, /*onStart=*/[this, end] { newXp_->SetValue(end); });
  xpBar_->Play();
}

void LevelCompleteController::CountXpLeft() {
  // The animation passes fractions, which are rounded so that the text shows whole XP.
  auto show = [this](float left) { ShowLevel(to_.Level, int(std::nearbyint(left))); };
  auto count = Platform::Animate(*this).Between<float>(from_.XpLeftToLevelUp, to_.XpLeftToLevelUp, 0.75f, show);
  count.With(Ease::Linear).After(0.5f);
}

}
