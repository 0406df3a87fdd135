#include "mirel/widgets/ads/HouseAds.h"

#include "mirel/widgets/controls/ButtonController.h"
#include "mirel/widgets/dialogs/ShowOnTop.h"
#include "pelto/ui/ProgressBar.h"
#include "pelto/ui/TextController.h"
#include "platform/device/AdMediation.h"
#include "platform/motion/Animate.h"
#include "platform/scene/Canvas.h"
#include "platform/time/WallClock.h"

namespace Mirel::Ads {

namespace {

using enum Wire::PuzzleType;
constexpr Tip Tips[] = {
    {Sudoku, TextKey::sudoku_tutorial_step_5},
    {RegularCrossword, TextKey::crossword_tutorial_step_1},
    {Hashtag, TextKey::hashtag_tip},
    {SecretWord, TextKey::hard_mode_secretword_tutorial_step_2},
    {MiniCrossword, TextKey::mini_crossword_tutorial_step_2},
    {Cryptogram, TextKey::cryptogram_tutorial_step_1},
    {Search, TextKey::search_tutorial_step_2},
    {Connected, TextKey::hard_mode_connected_tutorial_step_2},
    {Tangle, TextKey::tangle_tutorial_step_5},
};

constexpr int BannerOrder = 1500;  // under the loading overlay

}

Task<bool> AdPanel::Play() {
  CloseButton->SetClick([this] { watched_.Complete(false); });
  Animate(*this)
      .Between<float>(0, DurationSeconds, DurationSeconds, [this](float seconds) { ShowElapsed(seconds); })
      .With(Ease::Linear)
      .InRealTime()
      .OnComplete([this] { watched_.Complete(true); });
  return watched_.Wait();
}

void AdPanel::ShowElapsed(float seconds) {
  Progress->SetValue(seconds / DurationSeconds);
  SecondsLeft->SetText(std::to_string(std::max(1, DurationSeconds - int(seconds))));
}

void HouseAds::Created() {
  tipsShown_ = WallClock::Today().Day();  // each day begins with another tip
  auto& network = AdMediation::Current();
  network.Present = [self = Ref(*this)](AdFormat) { return self->ShowFullScreen(); };
  network.BannerChanged.Subscribe(*this, [this](bool shown) { ShowBanner(shown); });
}

Task<bool> HouseAds::ShowFullScreen() {
  return Dialogs::ShowOnTop(Owner(), managers_.GetManager<BackManager>(), AdPanelTemplate(NextTip()), &AdPanel::Play);
}

void HouseAds::ShowBanner(bool shown) {
  if (banner_) banner_->Destroy();
  if (!shown) return;
  banner_ = Owner().AddChild("AdBanner");
  banner_->Add<Canvas>(BannerOrder);
  Builder canvas(*banner_);
  AddBannerStrip(canvas, NextTip());
}

Tip HouseAds::NextTip() { return Tips[tipsShown_++ % std::size(Tips)]; }

}
