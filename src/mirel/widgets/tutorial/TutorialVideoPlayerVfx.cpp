/*
 * Carries the video between its place in the panel and the full screen. ChangeTo switches at once
 * which controls take presses, then fades the background and the controls, and then changes the
 * size of the frame. `fade_` and `growth_` hold the present shares, from 0 in the panel to 1 in
 * full screen.
 */
#include "mirel/widgets/tutorial/TutorialVideoPlayerVfx.h"

#include "platform/motion/Animate.h"
#include "platform/motion/Sequence.h"
#include "platform/ui/CanvasGroup.h"

namespace Mirel::Tutorial {

void TutorialVideoPlayerVfx::Enabled() {
  effect_.Kill();
  // Completed rather than killed, so that the sign isn't left enlarged or half transparent.
  buttonEffect_.Complete();
  SetPressable(/*fullscreen=*/false);
  SetFade(0);
  SetGrowth(0);
}

void TutorialVideoPlayerVfx::ChangeTo(bool fullscreen) {
  float goal = fullscreen ? 1 : 0;
  SetPressable(fullscreen);
  effect_.Kill();
  // Starts from the present shares, so a change can be turned back halfway. Closing at growth 0.5
  // fades from 1 to 0 and then shrinks from 0.5 to 0.
  effect_ = Sequence(*this)
                .Append(Animate(*this).Between(fade_, goal, 0.2f, [this](float share) { SetFade(share); }))
                .Append(Animate(*this).Between(growth_, goal, 0.2f, [this](float share) { SetGrowth(share); }));
}

void TutorialVideoPlayerVfx::SetPressable(bool fullscreen) {
  isFullscreen_ = fullscreen;
  FullscreenBackground->BlocksPointer = fullscreen;
  for (auto& group : FullscreenControls) group->BlocksPointer = fullscreen;
  for (auto& group : InlineControls) group->BlocksPointer = !fullscreen;
}

void TutorialVideoPlayerVfx::SetFade(float fullscreenShare) {
  fade_ = fullscreenShare;
  FullscreenBackground->SetAlpha(fade_);
  for (auto& group : FullscreenControls) group->SetAlpha(fade_);
  for (auto& group : InlineControls) group->SetAlpha(1 - fade_);
}

// The video is as high as a screen. In the panel, only the part with the board is visible.
void TutorialVideoPlayerVfx::SetGrowth(float fullscreenShare) {
  constexpr float CutAbove = 0.23f, CutBelow = 0.34f;  // measured in heights of the window
  growth_ = fullscreenShare;
  float inlineShare = 1 - growth_;

  Vec2 middle{0.5f, 0.5f};
  // At growth 0 both anchors are in the middle and the offsets are the corners of InlineArea. At 1
  // the anchors are the corners of the screen and the offsets are 0. At 0.5 the anchors are at
  // 0.25 and 0.75, with half the offsets.
  Frame->Place.SetAnchors({middle * inlineShare, middle + middle * growth_});
  Frame->Place.SetOffsetMin(InlineArea.Min() * inlineShare);
  Frame->Place.SetOffsetMax(InlineArea.Max() * inlineShare);

  // On the whole screen a wide border shows that this is a video and not the game.
  float border = std::lerp(6.0f, 16.0f, growth_);
  Window->Place.SetOffsetMin({border, BarHeight});
  Window->Place.SetOffsetMax({-border, -border});
  // In the panel the picture reaches from -0.34 to 1.23, or 1.57 heights of the window. In full
  // screen it fits exactly.
  Picture->Place.SetAnchors({{0, -CutBelow * inlineShare}, {1, 1 + CutAbove * inlineShare}});
}

void TutorialVideoPlayerVfx::PlayButtonAnim(float seconds, bool isPlaying) {
  float phase = 0.3f * seconds;
  buttonEffect_.Complete();
  PlaySign->SetAlpha(0.75f);

  auto flash = Sequence(*this).Append(Animate(PlaySign).Scale(1.2f, phase)).Join(Animate(PlaySign).Alpha(1, phase));
  // With `seconds` = 1 the sign grows until 0.3 s, rests, and shrinks from 0.8 s to 1.1 s.
  flash.Insert(0.8f * seconds, Animate(PlaySign).Scale(1, phase));
  if (isPlaying) flash.Join(Animate(PlaySign).Alpha(0, phase));
  buttonEffect_ = flash.OnComplete([this] { PlaySign->SetAlpha(1); });
}

}
