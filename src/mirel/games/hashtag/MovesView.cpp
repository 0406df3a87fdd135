/*
 * Shows the moves that are left, as a text and as a row of bars. Add builds the fixed nodes once,
 * and Show replaces their content, so it can be called again whenever the number changes.
 */
#include "mirel/games/hashtag/MovesView.h"

#include "mirel/widgets/controls/Texts.h"
#include "pelto/text/TextKeys.h"

namespace Mirel::Hashtag {

constexpr int FewMoves = 2;

MovesView& MovesView::Add(Builder& column) {
  auto row = column.Row({.Height = 74, .Spacing = 14, .Stretch = false});
  auto emblem = row.Column({.Width = 74, .Height = 74, .Stretch = false}).Boxed("hashtag-panel");
  emblem.Icon("hashtag-plain", 49, "brand");

  auto& view = row.Add<MovesView>();
  auto count = row.Column({.Grow = 1, .Spacing = 5, .Members = Align::Left});
  view.text_ = count.Text("title", "");
  view.text_->Owner().Name = "Moves";
  view.bars_ = count.Row({.Height = 14, .Spacing = 5}).Here;
  return view;
}

void MovesView::Show(int moves, int startingMoves) {
  // With 2 moves or fewer, the number and the filled bars change colour together.
  std::string_view color = moves > FewMoves ? "brand" : "bad";
  auto number = fmt::format("<color={}>{}</color>", DsColorComponent(color).GetColor().Hex(), moves);
  text_->SetText(Filled(TextKey::hashtag_swap_remaining, number));

  bars_->DestroyChildren();
  // Added moves can exceed the number at the start. With 3 of 10 moves there are 10 bars, 3 of
  // them filled; with 12 of 10 there are 12, all filled.
  for (int move = 0; move < std::max(moves, startingMoves); move++) {
    auto bar = Builder(*bars_).Child("Move", {.Grow = 1});
    if (move < moves)
      bar.Boxed("dot", color);
    else
      bar.Boxed("pip", "clear");
  }
}

}
