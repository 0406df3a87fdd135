#pragma once
#include "mirel/services/Mirel.h"
#include "platform/motion/Motion.h"
#include "platform/object/Node.h"

namespace Platform {
class CanvasGroup;
}

namespace Mirel::Tutorial {

class TutorialVideoPlayerVfx : public Component {
public:
  void OpenFullscreen() { ChangeTo(/*fullscreen=*/true); }
  void CloseFullscreen() { ChangeTo(/*fullscreen=*/false); }
  bool IsFullscreen() const { return isFullscreen_; }  // also true while the video is being enlarged
  void PlayButtonAnim(float seconds, bool isPlaying);  // the icon fades out if the video is playing

  Rect InlineArea;  // relative to the middle of the screen
  float BarHeight = 0;
  Ref<Node> Frame, Window, Picture;  // each is the parent of the next
  Ref<CanvasGroup> PlaySign, FullscreenBackground;
  std::vector<Ref<CanvasGroup>> InlineControls, FullscreenControls;

protected:
  void Enabled() override;  // the video always appears in the panel first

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
