#include "mirel/widgets/ads/HouseAds.h"

#include "mirel/widgets/controls/ButtonController.h"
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

// A banner lies under the loading overlay, a full-screen ad above it.
constexpr int BannerOrder = 1500, FullScreenOrder = 2500;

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
  Ref canvas = AddCanvas("Ad", FullScreenOrder);
  Ref panel = AdPanelTemplate(NextTip()).Under(*canvas);
  Ref back = managers_.GetManager<BackManager>();
  back->Register(panel);
  bool watched = co_await panel->Play();
  back->Unregister(panel);
  canvas->Destroy();
  co_return watched;
}

void HouseAds::ShowBanner(bool shown) {
  if (banner_) banner_->Destroy();
  if (!shown) return;
  banner_ = AddCanvas("AdBanner", BannerOrder);
  Builder canvas(*banner_);
  AddBannerStrip(canvas, NextTip());
}

Node& HouseAds::AddCanvas(std::string name, int order) {
  auto& node = Owner().AddChild(std::move(name));
  node.Add<Canvas>(order);
  return node;
}

Tip HouseAds::NextTip() { return Tips[tipsShown_++ % std::size(Tips)]; }

}
