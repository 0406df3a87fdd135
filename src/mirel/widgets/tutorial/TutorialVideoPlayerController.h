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

// The video of a tutorial's last step and its controls. Nothing of it is seen unless that step is current and the
// video has loaded. It plays on the whole screen; a double tap on either half seeks back or forth.
class TutorialVideoPlayerController : public Component, public PointerListener {
public:
  // Builds it on a node that fills the screen. `inlineArea` is its place in the panel, from the middle of that node.
  static TutorialVideoPlayerController& Add(Builder& screen, Rect inlineArea);

  // Begins the download. `onLoaded` hears of a failure too, which is not retried.
  void Init(const TutorialVideo&, Action onLoaded);
  void PrepareVideoPlayer();  // readies the download for playing, for which the decoder is loaded
  void PrePlayVideo();        // the video step has become current
  void StopVideo();           // another step has
  void PauseVideo();          // and leaves the full screen
  void FinishVideo();         // the tutorial closes
  void HideAll();             // the controls take no taps until the video is paused or played again

  VideoStats Stats() const { return stats_; }
  bool IsFullscreen() const;

  bool Press(const Pointer&) override { return true; }
  void Click(const Pointer&) override;

private:
  struct SeekFeedback {
    Ref<Node> Shade;
    Ref<TextController> Text;
    int Seconds = 0;  // sought by the current series of double taps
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
  void HideControlsIfPlaying();  // hidden ones still take taps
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
  std::optional<Tap> lastTap_;  // one that may yet become a double tap
  Motion singleTap_, autoHide_, timeRefresh_;
  bool isDraggingSlider_ = false, wasPlayingBeforeDrag_ = false;
};

}
