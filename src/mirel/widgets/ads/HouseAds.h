#pragma once
#include "mirel/services/Mirel.h"
#include "pelto/app/BackManager.h"
#include "pelto/text/TextKey.h"
#include "pelto/ui/Template.h"
#include "wire/puzzle/PuzzleType.h"

namespace Mirel {
class ButtonController;
}

// Tips for the games, which the player sees instead of other companies' ads.
namespace Mirel::Ads {

struct Tip {
  Wire::PuzzleType Game;
  TextKey Text;
};

// A tip that fills the screen for up to five seconds.
class AdPanel : public Component, public IBackListener {
public:
  static constexpr int DurationSeconds = 5;

  Task<bool> Play();  // returns true if the player has watched it to the end
  void ShowElapsed(float seconds);
  void OnBackClick() override { watched_.Complete(false); }

  Ref<ButtonController> CloseButton;
  Ref<TextController> SecondsLeft;
  Ref<ProgressBar> Progress;

private:
  Completion<bool> watched_;
};

Template<AdPanel> AdPanelTemplate(Tip);
void AddBannerStrip(Builder& canvas, Tip);  // at the top edge

// Draws the ads above all screens, in place of an ad network.
class HouseAds : public Component {
public:
  explicit HouseAds(const IManagerProvider& managers) : managers_(managers) {}

protected:
  void Created() override;

private:
  Task<bool> ShowFullScreen();
  void ShowBanner(bool shown);
  Tip NextTip();

  const IManagerProvider& managers_;
  Ref<Node> banner_;
  std::size_t tipsShown_ = 0;
};

}
