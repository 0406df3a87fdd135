#pragma once
#include "mirel/widgets/controls/ButtonController.h"
#include "pelto/ui/Builder.h"

namespace Platform {
class CanvasGroup;
class ParticleSystem;
}

namespace Mirel {
class GodRaysVfx;
class UfoBagItemVfx;
}

namespace Mirel::Dialogs {

// What all dialogs that hand out a reward look like: a picture in rays of light, two lines, the amounts, and buttons
// to double and to collect them.
class CollectibleOverlayView : public Component {
public:
  struct Amount {
    void Set(int value);  // below 1 the chip is hidden

    Ref<Node> Chip;
    Ref<TextController> Text;
  };

  static CollectibleOverlayView& Add(Builder& panel);  // fills a DialogPanel

  void Init(bool showDouble);
  void HideButtons();  // for a panel that goes by itself; until the next Init
  void SetPicture(std::string_view icon, std::string_view color);
  void PlayIntro();

  // The picture goes and comes back without the offer to double; `between` runs while it is away.
  Task<> DoubleCoins(Action between);
  void AnimCoinNumber(int from, int to, std::function<void(int)> show);
  // Takes no more taps, and begins with LetFly. Done when the panel may close.
  Task<> Collect(Action updateHeader);
  void LetFly(const Action& updateHeader);  // coins and stars that it starts fly from the amounts

  Ref<Node> Picture;  // a dialog may put its own things on it
  Ref<TextController> Title, Subtitle;
  Amount CoinAmount, ExpAmount;
  Ref<Node> BadgeIcon, CanLevelUpObj;  // hidden, like ExpAmount, until a dialog shows them
  Ref<ButtonController> DoubleButton, CollectButton;

private:
  void AddStage(Builder& panel);
  void AddAmounts(Builder& panel);
  void AddButtons(Builder& panel);

  Ref<CanvasGroup> group_, buttons_;
  Ref<DsImage> icon_;
  Ref<GodRaysVfx> rays_;
  Ref<ParticleSystem> sparks_;
  Ref<UfoBagItemVfx> coinBagItem_, expBagItem_;
};

}
