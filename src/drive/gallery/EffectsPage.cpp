/*
 * Builds a page of picture effects and flying items. Each sample card gets a material layer and a
 * motion that changes one of its properties in an endless loop. The buttons at the bottom send
 * items to the counters at the top, and the two find each other by the name of a bag. The last
 * card photographs the other cards in turn, so it relies on its place in the grid.
 */
#include "drive/gallery/Gallery.h"
#include "pelto/animation/Kinorations.h"
#include "pelto/design/Bag.h"
#include "pelto/design/DsButton.h"
#include "pelto/design/DsImage.h"
#include "pelto/design/DsText.h"
#include "pelto/effects/GlintraMaterialLayer.h"
#include "pelto/effects/GlintraUfoGenerator.h"
#include "pelto/effects/UiToSprite.h"
#include "platform/frame/Wait.h"
#include "platform/motion/Animate.h"
#include "platform/motion/Sequence.h"

namespace Drive {

namespace {

using Layer = GlintraMaterialLayer;

Motion Cross(Layer& layer) {
  // One round takes 1.7 seconds: 0.9 for the slide and 0.8 of rest.
  return Sequence(layer).Append(layer.Move("_Slide", 1, 0.9f).With(Ease::InOutSine)).Wait(0.8f).Loop();
}

Motion Glow(Layer& layer) {
  // Set before the motion is made, so that the outline grows from nothing to 8 and shrinks back.
  layer.Set("_OutlineWidth", 0.0f);
  layer.Set("_OutlineColor", DsColorComponent("coin").GetColor());
  return layer.Move("_OutlineWidth", 8, 0.7f).With(Ease::InOutSine).BackAndForth().Loop();
}

// An even speed avoids a slowing down at the end of each round, which easing would bring.
Motion Wave(Layer& layer) { return layer.Move("_Phase", 1, 1.6f).With(Ease::Linear).Loop(); }

Motion Bulge(Layer& layer) {
  layer.Set("_Amount", 0.0f);
  return layer.Move("_Amount", 0.6f, 0.9f).With(Ease::InOutSine).BackAndForth().Loop();
}

Motion Flicker(Layer& layer) {
  layer.Set("_Color", DsColorComponent("brand").GetColor());
  return layer.Move("_Phase", 1, 0.8f).With(Ease::Linear).Loop();
}

Motion Dissolve(Layer& layer) { return layer.Move("_Fade", 1, 1).With(Ease::InOutSine).BackAndForth().Loop(); }

Motion Unsharpen(Layer& layer) {
  // Starts sharp, so the way back of each round ends in a sharp picture too.
  layer.Set("_Radius", 0.0f);
  return layer.Move("_Radius", 14, 0.9f).With(Ease::InOutSine).BackAndForth().Loop();
}

Motion Pale(Layer& layer) { return layer.Move("_Saturation", 0, 0.9f).With(Ease::InOutSine).BackAndForth().Loop(); }

// Counts the items that reach its bag and pulses with each. It looks for a BagItem when it starts
// and a Kinorator when an item arrives, so the node needs both.
class Purse : public Component {
public:
  explicit Purse(DsText& label) : label_(label) {}

protected:
  void Started() override {
    Find<BagItem>()->OnCollect.Subscribe(*this, [this] {
      // Raised before it is shown, so the first item turns "0" into "1".
      label_->SetText(std::to_string(++count_));
      // Detached, so that the handler doesn't wait for the pulse and the next item is counted at
      // once.
      Find<Kinorator>()->PlayAnimation(KinorationPreset::Action).Detach();
    });
  }

private:
  Ref<DsText> label_;
  int count_ = 0;
};

void Target(Builder& row, const char* icon, const char* bag) {
  auto pill = row.Pill(icon, "0");
  pill.Add<BagItem>(bag);
  pill.Animated({.Action = Pulse()});
  // Added last, when the pill has its label, bag and animation. The label is the first text found
  // below the pill.
  pill.Add<Purse>(*pill.Here.FindBelow<DsText>());
}

void Source(Builder& row, const char* preset, const char* text, const Template<GlintraUfo>& ufo, const char* bag,
            int amount) {
  auto& button = row.Button(preset, {.Text = text, .Grow = 1});
  // The handler outlives this call, so it copies the template, the bag's name and the amount. The
  // button is part of the page and is kept by reference. Each click starts a flight of its own
  // without waiting for earlier ones.
  button.OnClick.Subscribe([=, &button] { FlyUfos(ufo, button.Owner(), bag, amount).Detach(); });
}

void Targets(Builder& page) {
  auto row = page.Row({.Height = 36, .Stretch = false});
  Target(row, "coin", "gallery coins");
  row.Gap();
  Target(row, "star-gold", "gallery stars");
}

void Sources(Builder& page) {
  auto row = page.Row({.Height = 71, .Spacing = 13});
  // The bag names must be the same as in Targets, or the items would have no counter to fly to.
  Source(row, "Coin", "Collect", CoinUfo, "gallery coins", 10);
  Source(row, "Primary", "Level up", StarUfo, "gallery stars", 8);
}

Builder Sample(Builder& grid, const char* icon, const char* title) {
  auto face = grid.Pressable("Card", {.Spacing = 12, .Stretch = false});
  face.Icon(icon, 78);
  face.Text("strong", title);
  return face;
}

class Album : public Component {
public:
  explicit Album(DsImage& frame) : frame_(frame) {}

protected:
  void Started() override { Run(Browse()); }

private:
  Task<> Browse() {
    for (int i = 0;; i++) {
      auto& cards = Owner().Parent()->Children();
      // Leaves out the last child, which must be the album itself, or it would photograph its own
      // frame. With nine cards the index runs from 0 to 7, and i = 8 begins again at 0. At least
      // one other card is needed, as the remainder would otherwise divide by zero.
      frame_->SetSprite(co_await RenderSprite(*cards[i % (cards.size() - 1)], {.Margins = Margins::All(8)}));
      co_await Animate(*frame_).PunchScale({0.05f, 0.05f}, 0.3f);
      co_await Seconds(0.9f);
      // Holds the loop while the component isn't working, so no more pictures are rendered until
      // it works again.
      co_await Until([this] { return Working(); });
    }
  }

  Ref<DsImage> frame_;
};

}

void BuildEffectsPage(Builder& ui) {
  struct {
    const char *Icon, *Title, *Effect;
    Motion (*Play)(Layer&);
  } samples[] = {{"crossword", "Shine", "Shine", Cross},
                 {"sudoku", "Outline", "Outline", Glow},
                 {"tangle", "Displace", "Displace", Wave},
                 {"connected", "Fish-eye", "FishEye", Bulge},
                 {"cryptogram", "Hologram", "HologramFx", Flicker},
                 {"secretword", "Fade", "HologramFade", Dissolve},
                 {"search", "Blur", "Blur", Unsharpen},
                 {"permuto", "Colour", "ColorAdjustment", Pale}};

  ui.Add<Column>(Column::Options{.Spacing = 26, .Padding = {.Left = 21, .Right = 21, .Top = 14}, .ExpandWidth = true});
  Targets(ui);
  auto grid = ui.Grid({.CellSize = {178, 178},
                       .Spacing = {12, 13},
                       .ChildAlignment = Align::Top,
                       .Constraint = GridLayout::Fixed::Columns,
                       .ConstraintCount = 3});
  // The effect names the material and the function beside it sets that material's properties, so
  // the two must be changed together.
  for (auto& [icon, title, effect, play] : samples) play(Sample(grid, icon, title).Add<Layer>(effect));

  // Added after the samples, because Browse leaves out the last card of the grid.
  auto album = grid.Child("Album").Boxed("card");
  auto frame = album.Filling("Picture", 22);
  album.Add<Album>(frame.Add<DsImage>());
  Sources(ui);
}

}
