#pragma once
#include "mirel/services/Mirel.h"
#include "platform/motion/Motion.h"
#include "platform/object/Node.h"

namespace Platform {
class CanvasGroup;
}

namespace Mirel::Tutorial {

// Grows the video from its place in the panel to the whole screen and back, and flashes the sign in its middle.
class TutorialVideoPlayerVfx : public Component {
public:
  void OpenFullscreen() { ChangeTo(/*fullscreen=*/true); }
  void CloseFullscreen() { ChangeTo(/*fullscreen=*/false); }
  bool IsFullscreen() const { return isFullscreen_; }  // or growing to it
  void PlayButtonAnim(float seconds, bool isPlaying);  // the sign fades away if the video plays

  Rect InlineArea;  // from the middle of the screen
  float BarHeight = 0;
  Ref<Node> Frame, Window, Picture;  // each inside the one before
  Ref<CanvasGroup> PlaySign, FullscreenBackground;
  std::vector<Ref<CanvasGroup>> InlineControls, FullscreenControls;

protected:
  void Enabled() override;  // it always appears inline

private:
  void ChangeTo(bool fullscreen);
  void SetPressable(bool fullscreen);
  void SetFade(float fullscreenShare);
  void SetGrowth(float fullscreenShare);

  bool isFullscreen_ = false;
  float fade_ = 0, growth_ = 0;
  Motion effect_, buttonEffect_;
};

}
