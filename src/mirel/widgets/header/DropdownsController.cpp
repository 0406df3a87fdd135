/*
 * Runs the panels below the header. OpenOverlay activates the layer, picks one box and unfolds it
 * to the height of its content while the shade darkens; CloseOverlay plays this backwards and then
 * switches the layer off. openBox_ and closing_ together tell whether a panel counts as open. A
 * switch of theme reloads the whole screen, and the scene data carries the open state over to the
 * next Init.
 */
#include "mirel/widgets/header/DropdownsController.h"

#include "mirel/services/analytics/MirelAnalyticsService.h"
#include "mirel/services/locale/NumberWords.h"
#include "mirel/services/settings/ColorModeService.h"
#include "mirel/services/settings/SettingsService.h"
#include "mirel/services/values/BasePuzzle.h"
#include "mirel/widgets/controls/Texts.h"
#include "mirel/widgets/routes/HeaderSceneData.h"
#include "mirel/widgets/scene/IGenericSceneManager.h"
#include "mirel/widgets/sound/AudioManager.h"
#include "pelto/text/TextKeys.h"
#include "pelto/ui/ProgressBar.h"
#include "platform/frame/Wait.h"
#include "platform/input/HitTest.h"
#include "platform/motion/Animate.h"
#include "platform/motion/Sequence.h"
#include "platform/scene/Canvas.h"
#include "wire/Level.h"

namespace Mirel {

namespace {

constexpr float ShadeAlpha = 0.4f;

void BindOrHide(ButtonController& entry, const Action& action) {
  entry.SetActive(bool(action));
  if (action) entry.SetClick(action);
}

}

// In a play test the entries for reporting and going back are hidden, even if the context has
// actions for them.
void DropdownsController::Init(const HeaderContext& context) {
  context_ = context;
  bool playTest = context.Puzzle && context.Puzzle->IsPlayTest();
  Parts.DropdownOverlay->OnClick.Subscribe(*this, [this] { OnOverlayClicked(); });
  BindOrHide(*Parts.ReportPuzzleButton, playTest ? nullptr : context.ReportPuzzleClicked);
  BindOrHide(*Parts.MoreSettingsButton, context.SettingsClicked);
  BindOrHide(*Parts.BackButton, playTest ? nullptr : context.BackClicked);
  if (auto* listener = context.Listener) Parts.GiveUpButton->SetClick([listener] { listener->OnClickGiveUp(); });
  SetupSettingsToggles();

  // The exchange clears the flag while reading it, so the panel reopens once after a reload and
  // not at later visits.
  if (!std::exchange(SceneData().SettingsDropdownOpen, false)) return;
  OpenOverlay(DropdownType::Settings);
  // Jumps to the end of the unfolding, so the reloaded screen looks as if the panel had stayed
  // open.
  motion_.Complete();
}

// The scene's data must be a HeaderSceneData; a cast to a reference throws for any other type.
HeaderSceneData& DropdownsController::SceneData() const {
  return dynamic_cast<HeaderSceneData&>(*FindAbove<BaseScene>()->Data());
}

void DropdownsController::SetupSettingsToggles() {
  auto& screen = *context_.Screen;
  auto& settings = screen.GetService<Settings::SettingsService>();
  auto& analytics = screen.GetService<Analytics::MirelAnalyticsService>();

  // Sound takes effect at once, while the two theme switches below have to rebuild the screen.
  Parts.Audio.Bind(settings.AudioOn(), [&](bool on) {
    screen.GetManager<Sound::AudioManager>().SetupTunes(on);
    settings.ToggleAudio(on);
  });
  Parts.DarkMode.Bind(settings.DarkModeOn(), [&](bool on) {
    analytics.settings_dark_mode(on);
    settings.ChangeDarkMode(on);
    Run(ReloadScreen());
  });
  Parts.HighContrast.Bind(settings.HighContrastOn(), [&](bool on) {
    analytics.settings_high_contrast(on);
    settings.ChangeHighContrast(on);
    Run(ReloadScreen());
  });

  bool themesAllowed = screen.GetService<Settings::ColorModeService>().Enabled();
  Parts.DarkMode.Row->SetActive(themesAllowed);
  Parts.HighContrast.Row->SetActive(themesAllowed);
}

// A dialog may have opened while the switch was moving. The screen can't be replaced until it has closed.
Task<> DropdownsController::ReloadScreen() {
  while (!CanReach(FindAbove<Canvas>()->RootCanvas().Owner())) co_await Seconds(0.1);
  if (context_.BeforeReload) context_.BeforeReload();
  // Read after the wait: if the player has closed the panel in the meantime, it stays closed after
  // the reload.
  SceneData().SettingsDropdownOpen = IsOpen();
  context_.Screen->ReloadScene();
}

void DropdownsController::RefreshLevelDropDown(const Wire::PlayerLevelModel& level) {
  Parts.LevelNumber->SetText(Filled(TextKey::level_header, level.Level));
  // The goal names the next level: at level 4 the text gets the missing XP and the number 5.
  Parts.LevelGoal->SetText(Filled(TextKey::level_xp_needed_new, NumberWords(level.XpLeftToLevelUp), level.Level + 1));
  Parts.LevelPercent->SetText(XpWords(level.CurrentXp, level.XpToLevelUp));
  Parts.LevelBar->SetValue(float(level.Progress));
}

void DropdownsController::OpenOverlay(DropdownType type) {
  // Must be reset, as the panel may be opened again while it is still folding up.
  closing_ = false;
  Parts.Layer->SetActive(true);
  Parts.Shade->CatchesPointer = true;
  Parts.DropdownOverlay->SetInteractable(true);
  CoverScreen();

  auto& [box, content] = Parts.Dropdowns[int(type)];
  // The other boxes are switched off, so a panel left half open by an interrupted motion
  // disappears.
  for (auto& dropdown : Parts.Dropdowns) dropdown.Box->SetActive(dropdown.Box == box);
  openBox_ = box;
  // The content has just been activated and its height may be out of date. The layout must run
  // before Unfold gets that height as its target.
  LayoutNow();
  Unfold(content->Place.Size().Y, ShadeAlpha);
}

// Takes size and position from the root canvas, so that a click outside the panel lands on the
// overlay and closes it.
void DropdownsController::CoverScreen() {
  auto& screen = FindAbove<Canvas>()->RootCanvas().Place();
  auto& overlay = Parts.DropdownOverlay->Place();
  overlay.SetSize(screen.Size());
  overlay.SetPosition(screen.Position());
}

void DropdownsController::CloseOverlay() {
  if (!IsOpen()) return;
  // IsOpen() is false from here on, so a second call returns early. openBox_ is kept because
  // Unfold still has to shrink it.
  closing_ = true;
  Parts.Shade->CatchesPointer = false;  // the screen below already listens, also to the Escape key
  Parts.DropdownOverlay->SetInteractable(false);
  Unfold(0, 0).OnComplete([this] {
    Parts.Layer->SetActive(false);
    if (LockRedFlagPlayer && !context_.Puzzle) LockRedFlagPlayer();
  });
}

// Reached by a click on the overlay. The listener is told here and not in CloseOverlay, so closing
// from code doesn't report back.
void DropdownsController::OnOverlayClicked() {
  CloseOverlay();
  if (context_.Listener) context_.Listener->OnCloseDropdown();
}

// Height and shade move together for 0.2 seconds; the width stays. A content height of 300 opens
// the box to 300 and the shade to 0.4, and closing takes both to 0. The running motion is killed
// first, so that two motions don't pull at the same box.
Motion DropdownsController::Unfold(float height, float shade) {
  motion_.Kill();
  motion_ = Sequence(*this)
                .Append(Animate(openBox_).Size({openBox_->Place.Size().X, height}, 0.2f))
                .Join(Animate(Parts.Shade).Alpha(shade, 0.2f));
  return motion_;
}

}
