#pragma once
#include "mirel/services/Mirel.h"
#include "pelto/app/BackManager.h"
#include "pelto/text/TextKey.h"
#include "pelto/ui/Template.h"
#include "wire/puzzle/PuzzleType.h"

namespace Mirel {
class ButtonController;
}

// What the player sees in place of other people's ads: tips for the games.
namespace Mirel::Ads {

struct Tip {
  Wire::PuzzleType Game;
  TextKey Text;
};

// A tip that fills the screen for five seconds, unless it is closed before.
class AdPanel : public Component, public IBackListener {
public:
  static constexpr int DurationSeconds = 5;

  Task<bool> Play();  // true if it was watched to its end
  void ShowElapsed(float seconds);
  void OnBackClick() override { watched_.Complete(false); }

  Ref<ButtonController> CloseButton;
  Ref<TextController> SecondsLeft;
  Ref<ProgressBar> Progress;

private:
  Completion<bool> watched_;
};

Template<AdPanel> AdPanelTemplate(Tip);
void AddBannerStrip(Builder& canvas, Tip);  // along the top edge

// Draws the ads of the network's stand-in, above all screens.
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
