/*
 * Draws six squares behind a page and slides them in and out. Add creates them and shares them
 * between two components: BackgroundView paints them in two groups, and BackgroundVfx moves them
 * one after another.
 */
#include "mirel/widgets/tabs/TabBackground.h"

#include "pelto/design/DsImageSolid.h"
#include "platform/motion/Animate.h"
#include "platform/motion/Sequence.h"

namespace Mirel::Tabs {

BackgroundView& BackgroundView::Add(Builder& page) {
  constexpr Vec2 places[] = {{-215, 330}, {-140, 405}, {190, 250}, {240, -60}, {-235, -180}, {150, -370}};
  constexpr Vec2 away{0, 1100};

  auto layer = page.Filling("Squares");
  auto& view = layer.Add<BackgroundView>();
  auto& vfx = layer.Add<BackgroundVfx>();
  for (int i = 0; i < std::ssize(places); i++) {
    // Squares with an even index are large and get the primary colour; those with an odd index are
    // small and get the secondary one.
    auto square = layer.Pinned("Square", {}, i % 2 ? Vec2{60, 60} : Vec2{96, 96}, places[i]).Boxed("square");
    (i % 2 ? view.secondarySquares_ : view.primarySquares_).emplace_back(*square.Here.Find<DsImageSolid>());
    // From is the visible place and To lies 1100 units away in y: the first square goes from
    // {-215, 330} to {-215, -770}. The last one starts 5 * 0.05 = 0.25 seconds after the first.
    vfx.BackgroundAnims.push_back({square.Here, i * 0.05, places[i], places[i] - away});
  }
  return view;
}

void BackgroundView::Setup(TabSelect tab) {
  if (tab == TabSelect::Home) SetColor({"brand", "coin"}, /*useOutline=*/true);
  if (tab == TabSelect::Stickers) SetColor({"coin", "hard"}, /*useOutline=*/true);
  if (tab == TabSelect::Shop) SetColor({"coin-wash", "flame-wash"}, /*useOutline=*/false);
}

void BackgroundView::SetColor(const ColorsBg& colors, bool useOutline) {
  auto paint = [&](auto& squares, const DsColorComponent& color) {
    // With an outline the inside stays clear; otherwise both get the same colour.
    for (auto& square : squares) square->SetColor(useOutline ? "clear" : color, color);
  };
  paint(primarySquares_, colors.PrimaryColor);
  paint(secondarySquares_, colors.SecondaryColor);
}

// To is the hidden place, so showing runs the slide backwards.
void BackgroundVfx::Show() { Slide(&BackgroundAnim::To, &BackgroundAnim::From); }
void BackgroundVfx::Hide() { Slide(&BackgroundAnim::From, &BackgroundAnim::To); }

void BackgroundVfx::Slide(Vec2 BackgroundAnim::* from, Vec2 BackgroundAnim::* to) {
  // Stops a slide that is still running, so Show and Hide don't pull the squares both ways.
  tween_.Kill();
  Sequence slide(*this);
  for (auto& anim : BackgroundAnims) {
    // Every square is put at its start at once. A later one would otherwise stay at its old place
    // until its turn comes.
    anim.Background->Place.SetLocalPosition(anim.*from);
    slide.Insert(anim.InsertTime, Animate(*anim.Background).LocalPosition(anim.*to, 0.5f).With(Ease::OutQuad));
  }
  tween_ = slide;
}

}
