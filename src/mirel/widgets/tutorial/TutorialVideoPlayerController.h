#pragma once
#include "mirel/widgets/controls/ButtonController.h"
#include "mirel/widgets/tutorial/TutorialData.h"
#include "platform/motion/Motion.h"

namespace Platform {
class CanvasGroup;
class Image;
class VideoPlayer;
}

namespace Mirel::Tutorial {

class TutorialVideoPlayerVfx;

enum class VideoStats { Empty, Loading, Loaded, Failed };

// The video is visible only during the last step, after it was loaded. A double tap on one half jumps back or forth.
class TutorialVideoPlayerController : public Component, public PointerListener {
public:
  // `inlineArea` is the place of the video in the panel, relative to the middle of the screen.
  static TutorialVideoPlayerController& Add(Builder& screen, Rect inlineArea);

  // `onLoaded` is also called if the download fails.
  void Init(const TutorialVideo&, Action onLoaded);
  void PrepareVideoPlayer();  // loads the decoder for the downloaded video
  void PrePlayVideo();        // called when the step with the video is shown
  void StopVideo();           // called when another step is shown
  void PauseVideo();          // also leaves the full screen
  void FinishVideo();         // called when the tutorial closes
  void HideAll();             // the controls don't work until the video is paused or played again

  VideoStats Stats() const { return stats_; }
  bool IsFullscreen() const;

  bool Press(const Pointer&) override { return true; }
  void Click(const Pointer&) override;

private:
  struct SeekFeedback {
    Ref<Node> Shade;
    Ref<TextController> Text;
    int Seconds = 0;  // how far the present series of double taps has jumped
  };
  struct Tap {
    double Time;
    Vec2 Position;
  };

  void BuildWindow(Builder& frame);
  void BuildPlayButton(Builder& controls);
  void BuildBar(Builder& controls);
  void BindControls();

  void OnPrepared();
  void OnError();
  void OnFinished();

  void OnPlayPauseClicked();
  void Play();
  void Pause();
  void OnDoubleTap(bool onTheLeft);
  void ClearSeekFeedback();
  void OnSliderPointerDown();
  void OnSliderValueChanged(float time);
  void OnSliderPointerUp();
  void SetAudioOn(bool);

  void ShowControls(bool withPlaySign);
  void HideControlsIfPlaying();  // hidden controls still react to presses
  void RestartAutoHide();
  void RefreshTime();
  Motion After(float realSeconds, Action);

  Ref<VideoPlayer> player_;
  Ref<TutorialVideoPlayerVfx> vfx_;
  Ref<Node> content_;
  Ref<Image> videoImage_;
  Ref<CanvasGroup> controls_;
  std::vector<Ref<ButtonController>> playButtons_, closeButtons_;
  Ref<ButtonController> audioButton_, timeBarButton_;
  Ref<DsImage> playIcon_, barPlayIcon_, audioIcon_;
  Ref<Slider> slider_;
  Ref<TextController> timerText_;
  SeekFeedback left_, right_;

  VideoStats stats_ = VideoStats::Empty;
  Action onFirstPlay_, onLoaded_;
  std::optional<Tap> lastTap_;
  Motion singleTap_, autoHide_, timeRefresh_;
  bool isDraggingSlider_ = false, wasPlayingBeforeDrag_ = false;
};

}
