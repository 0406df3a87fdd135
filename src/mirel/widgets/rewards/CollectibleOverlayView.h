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

// What all dialogs with a reward have in common.
class CollectibleOverlayView : public Component {
public:
  struct Amount {
    void Set(int value);

    Ref<Node> Chip;
    Ref<TextController> Text;
  };

  static CollectibleOverlayView& Add(Builder& panel);  // `panel` must be a DialogPanel

  void Init(bool showDouble);
  void HideButtons();  // hides the buttons until the next Init, for a dialog that closes by itself
  void SetPicture(std::string_view icon, std::string_view color);
  void PlayIntro();

  // The picture disappears, `between` runs, and the picture returns without the button to double.
  Task<> DoubleCoins(Action between);
  void AnimCoinNumber(int from, int to, std::function<void(int)> show);
  // Disables the buttons and calls LetFly. Returns when the dialog can close.
  Task<> Collect(Action updateHeader);
  void LetFly(const Action& updateHeader);  // the coins and stars that `updateHeader` starts begin at the amounts

  Ref<Node> Picture;  // a dialog may add its own nodes to it
  Ref<TextController> Title, Subtitle;
  Amount CoinAmount, ExpAmount;
  Ref<Node> BadgeIcon, CanLevelUpObj;  // these and ExpAmount are hidden until a dialog shows them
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
