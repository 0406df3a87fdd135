/*
 * Plays the animations of a reward dialog and controls when it accepts clicks. group_ covers the
 * whole panel and is switched off while the picture is exchanged and when the dialog ends;
 * buttons_ covers only the button row. Init switches both on, so DoubleCoins can call it halfway
 * to make the dialog usable again.
 */
#include "mirel/widgets/rewards/CollectibleOverlayView.h"

#include "mirel/services/locale/NumberWords.h"
#include "mirel/widgets/header/UfoBagItemVfx.h"
#include "mirel/widgets/rewards/GodRaysVfx.h"
#include "pelto/design/DsImage.h"
#include "pelto/ui/TextController.h"
#include "platform/motion/Animate.h"
#include "platform/scene/ParticleSystem.h"
#include "platform/ui/CanvasGroup.h"

namespace Mirel::Dialogs {

void CollectibleOverlayView::Amount::Set(int value) {
  // An amount of 0 or less hides the whole chip, not just its number.
  Chip->SetActive(value > 0);
  Text->SetText(NumberWords(value));
}

void CollectibleOverlayView::Init(bool showDouble) {
  group_->BlocksPointer = true;
  buttons_->SetAlpha(1);
  buttons_->BlocksPointer = true;
  DoubleButton->SetActive(showDouble);
}

void CollectibleOverlayView::HideButtons() {
  buttons_->SetAlpha(0);
  buttons_->BlocksPointer = false;
}

void CollectibleOverlayView::SetPicture(std::string_view icon, std::string_view color) {
  icon_->SetSprite(DsImageComponent(icon));
  rays_->SetColor(color);
  sparks_->Style().StartColor = DsColorComponent(color).GetColor();
}

void CollectibleOverlayView::PlayIntro() {
  // The scale is set here because the animation starts only after a delay of 0.1, during which the
  // picture would otherwise be visible at its old size.
  Picture->Place.SetScale(0);
  Animate(Picture).Scale(1, 0.4f).With(Ease::OutBack).After(0.1f).OnStart([this] { sparks_->Play(); });
}

Task<> CollectibleOverlayView::DoubleCoins(Action between) {
  group_->BlocksPointer = false;
  co_await Animate(Picture).Scale(0, 0.2f);
  if (Gone()) co_return;

  // From here on the player can collect, even while the picture is still growing back.
  Init(false);
  between();
  sparks_->Play();
  co_await Animate(Picture).Scale(1, 0.3f).With(Ease::OutBack);
}

void CollectibleOverlayView::AnimCoinNumber(int from, int to, std::function<void(int)> show) {
  // The animation runs on fractions, and rounding gives whole coins: 75.5 on the way from 50 to
  // 101 is shown as 76.
  auto step = [show](float now) { show(int(std::lround(now))); };
  Animate(CoinAmount.Chip).PunchScale({0.15f, 0.15f}, 0.4f);
  Animate(*this).Between<float>(from, to, 0.7f, step).After(0.2f);
}

Task<> CollectibleOverlayView::Collect(Action updateHeader) {
  group_->BlocksPointer = false;
  LetFly(updateHeader);
  co_await Animate(Picture).Scale(1.15f, 0.2f);
}

void CollectibleOverlayView::LetFly(const Action& updateHeader) {
  // The two sources are active only during the call to `updateHeader`, so whatever it starts has
  // to find its starting point before it returns.
  coinBagItem_->SetActive();
  expBagItem_->SetActive();
  if (updateHeader) updateHeader();
  coinBagItem_->SetInactive();
  expBagItem_->SetInactive();
}

}
