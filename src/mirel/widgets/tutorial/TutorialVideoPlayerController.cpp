/*
 * Runs the tutorial video: loading, playback, the controls over it and the taps on it. Init starts
 * the download and PrepareVideoPlayer the decoder; OnPrepared or OnError then records the result
 * and calls `onLoaded_`. PrePlayVideo shows a loaded video paused at its start. Play and Pause are
 * the places where playback changes, and they keep the bar's icon, the hiding of the controls and
 * the time display in step with it. The delays come from After, whose motions are kept in fields
 * where a later event must be able to cancel them.
 */
#include "mirel/widgets/tutorial/TutorialVideoPlayerController.h"

#include "mirel/widgets/tutorial/TutorialVideoPlayerVfx.h"
#include "platform/frame/Engine.h"
#include "platform/ui/ScrollView.h"
#include "platform/ui/Slider.h"
#include "platform/video/VideoPlayer.h"

namespace Mirel::Tutorial {

namespace {

constexpr int DoubleClickSeekSeconds = 5;
constexpr float DoubleClickThreshold = 0.28f, MaxDoubleClickDistancePixels = 60;
constexpr float AutoHideUIDelay = 1, SeekFeedbackDuration = 1, TimeRefreshInterval = 0.1f;

// Cuts off fractions and has no hours: 65.9 gives "01:05" and 3725 gives "62:05".
std::string FormatTime(double seconds) { return fmt::format("{:02}:{:02}", int(seconds) / 60, int(seconds) % 60); }

}

void TutorialVideoPlayerController::BindControls() {
  player_->OnPrepared.Subscribe(*this, [this] { OnPrepared(); });
  player_->OnError.Subscribe(*this, [this](std::string_view) { OnError(); });
  player_->OnFinished.Subscribe(*this, [this] { OnFinished(); });

  slider_->OnPressed.Subscribe(*this, [this] { OnSliderPointerDown(); });
  slider_->OnValueChanged.Subscribe(*this, [this](float time) { OnSliderValueChanged(time); });
  slider_->OnReleased.Subscribe(*this, [this] { OnSliderPointerUp(); });

  for (auto& button : playButtons_) button->SetClick([this] { OnPlayPauseClicked(); });
  for (auto& button : closeButtons_) button->SetClick([this] { PauseVideo(); });
  // A press on the bar beside its buttons keeps the controls visible for another delay. While the
  // video is paused they aren't on a timer, so there is nothing to do.
  timeBarButton_->SetClick([this] {
    if (player_->IsPlaying()) ShowControls(/*withPlaySign=*/false);
  });
  audioButton_->SetClick([this] {
    // Sound that is muted now must be on after the press, so IsMuted is already the new value.
    SetAudioOn(player_->IsMuted());
    ShowControls(/*withPlaySign=*/!player_->IsPlaying());
  });
}

void TutorialVideoPlayerController::Init(const TutorialVideo& video, Action onLoaded) {
  // The callbacks are stored before Fetch starts, so that its result finds them in place.
  onFirstPlay_ = video.OnFirstPlay;
  onLoaded_ = std::move(onLoaded);
  stats_ = VideoStats::Loading;
  SetAudioOn(video.AudioOn);
  ClearSeekFeedback();
  player_->Fetch(video.Url);
}

void TutorialVideoPlayerController::PrepareVideoPlayer() { player_->Prepare(); }

void TutorialVideoPlayerController::OnPrepared() {
  stats_ = VideoStats::Loaded;
  videoImage_->SetSprite(player_->Picture());
  audioButton_->SetActive(player_->HasSound());
  slider_->SetMax(float(player_->Length()));
  onLoaded_();
}

void TutorialVideoPlayerController::OnError() {
  stats_ = VideoStats::Failed;
  StopVideo();
  onLoaded_();
}

void TutorialVideoPlayerController::OnFinished() {
  // Seeks first, because PauseVideo refreshes the time and should show the start.
  player_->Seek(0);
  PauseVideo();
}

void TutorialVideoPlayerController::PrePlayVideo() {
  // The step keeps its place without a video if the download is still running or has failed.
  if (stats_ != VideoStats::Loaded) return;
  content_->SetActive(true);
  player_->Seek(0);
  PauseVideo();
}

void TutorialVideoPlayerController::StopVideo() {
  Pause();
  // A tap that is still waiting would otherwise bring up the controls later. Clearing the drag
  // keeps a late release of the slider from starting the video again.
  singleTap_.Kill();
  isDraggingSlider_ = false;
  content_->SetActive(false);
}

void TutorialVideoPlayerController::PauseVideo() {
  vfx_->CloseFullscreen();
  playIcon_->SetSprite(DsImageComponent("play"));
  Pause();
  ShowControls(/*withPlaySign=*/true);
}

// StopVideo turns the content off without leaving the full screen, so the flag of the effects
// alone could still be true for a hidden video.
bool TutorialVideoPlayerController::IsFullscreen() const { return content_->IsSetActive() && vfx_->IsFullscreen(); }

void TutorialVideoPlayerController::FinishVideo() {
  StopVideo();
  player_->Stop();
  // From here PrePlayVideo does nothing until Init and a new preparation have succeeded.
  stats_ = VideoStats::Empty;
}

// The icon in the middle shows what has just happened. The button in the bar shows what it will do next.
void TutorialVideoPlayerController::OnPlayPauseClicked() {
  if (player_->IsPlaying()) {
    Pause();
    ShowControls(/*withPlaySign=*/true);
  } else {
    // Emptied before the call, so the callback runs at most once for each Init. It may be null.
    if (auto firstPlay = std::exchange(onFirstPlay_, nullptr)) firstPlay();
    Play();
    vfx_->OpenFullscreen();
  }
  // Asks the player again, since the branches above have just changed its state.
  playIcon_->SetSprite(DsImageComponent(player_->IsPlaying() ? "play" : "pause"));
  vfx_->PlayButtonAnim(/*seconds=*/1, player_->IsPlaying());
}

void TutorialVideoPlayerController::Play() {
  player_->Play();
  barPlayIcon_->SetSprite(DsImageComponent("pause"));
  RestartAutoHide();
  timeRefresh_.Kill();
  timeRefresh_ = After(TimeRefreshInterval, [this] { RefreshTime(); }).Loop();
}

void TutorialVideoPlayerController::Pause() {
  player_->Pause();
  barPlayIcon_->SetSprite(DsImageComponent("play"));
  autoHide_.Kill();
  timeRefresh_.Kill();
  // The repeated refresh is dead by now, so this last one shows the exact place of the stop.
  RefreshTime();
}

void TutorialVideoPlayerController::Click(const Pointer& pointer) {
  Tap tap{Engine::Current().Time.RealTime(), pointer.Position};
  auto before = std::exchange(lastTap_, tap);
  singleTap_.Kill();

  // Taps at 10.00 s and 10.25 s, 20 pixels apart, are a double tap. With the second at 10.30 s
  // they are two single taps.
  if (before && tap.Time - before->Time <= DoubleClickThreshold &&
      (tap.Position - before->Position).Length() <= MaxDoubleClickDistancePixels) {
    // Makes a third quick tap the first of a new pair instead of a second double tap.
    lastTap_.reset();
    return OnDoubleTap(/*onTheLeft=*/PointIn(videoImage_->Owner(), pointer).X < 0);
  }
  // A single tap acts only when the time for a second one has run out. Until then the next Click
  // can still cancel it.
  singleTap_ = After(DoubleClickThreshold, [this] {
    lastTap_.reset();
    if (controls_->Alpha() > 0) return HideControlsIfPlaying();
    ShowControls(/*withPlaySign=*/true);
  });
}

void TutorialVideoPlayerController::OnDoubleTap(bool onTheLeft) {
  player_->Seek(player_->Time() + (onTheLeft ? -DoubleClickSeekSeconds : DoubleClickSeekSeconds));
  RefreshTime();

  auto& side = onTheLeft ? left_ : right_;
  // Adds up while the feedback is visible: a second double tap on the same side shows "+10",
  // though each one seeks by 5 seconds.
  side.Seconds += DoubleClickSeekSeconds;
  side.Shade->SetActive(true);
  side.Text->SetText(fmt::format("{}{}", onTheLeft ? '-' : '+', side.Seconds));
  Sequence(*this).Wait(SeekFeedbackDuration).Call([this] { ClearSeekFeedback(); });
}

void TutorialVideoPlayerController::ClearSeekFeedback() {
  for (auto* side : {&left_, &right_}) {
    side->Seconds = 0;
    side->Shade->SetActive(false);
  }
}

void TutorialVideoPlayerController::OnSliderPointerDown() {
  // Must be read before Pause, which would make it false every time.
  wasPlayingBeforeDrag_ = player_->IsPlaying();
  Pause();
  ShowControls(/*withPlaySign=*/!wasPlayingBeforeDrag_);
  isDraggingSlider_ = true;
}

void TutorialVideoPlayerController::OnSliderValueChanged(float time) {
  // RefreshTime also sets the slider. Only values from a drag may seek the video.
  if (!isDraggingSlider_) return;
  player_->Seek(time);
  RefreshTime();
}

void TutorialVideoPlayerController::OnSliderPointerUp() {
  // Resumes only a video that was playing before the drag, and only if StopVideo hasn't ended the
  // drag meanwhile.
  if (std::exchange(isDraggingSlider_, false) && wasPlayingBeforeDrag_) Play();
}

// Changes the sound only for this tutorial, not the player's setting.
void TutorialVideoPlayerController::SetAudioOn(bool on) {
  player_->SetMuted(!on);
  audioIcon_->SetSprite(DsImageComponent(on ? "sound-on" : "sound-off"));
}

void TutorialVideoPlayerController::ShowControls(bool withPlaySign) {
  controls_->SetAlpha(1);
  controls_->SetInteractable(true);
  vfx_->PlaySign->Owner().SetActive(withPlaySign);
  RestartAutoHide();
}

void TutorialVideoPlayerController::HideAll() {
  autoHide_.Kill();
  controls_->SetAlpha(0);
  controls_->SetInteractable(false);
  ClearSeekFeedback();
}

void TutorialVideoPlayerController::HideControlsIfPlaying() {
  if (player_->IsPlaying()) controls_->SetAlpha(0);
}

void TutorialVideoPlayerController::RestartAutoHide() {
  autoHide_.Kill();
  // Each call starts the delay again, so the controls stay for 1 s after the last use. While
  // paused nothing is scheduled and they stay.
  if (player_->IsPlaying()) autoHide_ = After(AutoHideUIDelay, [this] { HideControlsIfPlaying(); });
}

void TutorialVideoPlayerController::RefreshTime() {
  // During a drag the handle belongs to the finger.
  if (!isDraggingSlider_) slider_->SetValue(float(player_->Time()));
  timerText_->SetText(fmt::format("{} / {}", FormatTime(player_->Time()), FormatTime(player_->Length())));
}

// Counts real time, so the delays don't depend on the speed of game time. The caller can kill the
// motion or loop it.
Motion TutorialVideoPlayerController::After(float realSeconds, Action action) {
  return Sequence(*this).Wait(realSeconds).Call(std::move(action)).InRealTime();
}

}
