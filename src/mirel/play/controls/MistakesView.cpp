/*
 * Shows the mistakes as a text and a row of pips, which is rebuilt on each Show.
 */
#include "mirel/play/controls/MistakesView.h"

#include "mirel/widgets/controls/Texts.h"

namespace Mirel::Play {

MistakesView& MistakesView::Add(Builder& body) {
  auto row = body.Row({.Height = 44, .Spacing = 12, .Padding = Margins::Of(26, 0), .Stretch = false});
  auto& view = row.Add<MistakesView>();
  view.text_ = row.Text("strong", "", {.Grow = 1});
  view.text_->Owner().Name = "Mistakes";
  view.pips_ = row.Row({.Spacing = 7, .Stretch = false}).Here;
  return view;
}

void MistakesView::Show(TextKey text, int made, int allowed) {
  text_->SetText(Filled(text, made, allowed));
  pips_->DestroyChildren();
  // With 12 allowed and MostPips 9, the pips run from 3 to 11, so the first three mistakes change
  // only the text.
  for (int i = std::max(0, allowed - MostPips); i < allowed; i++) {
    auto pip = Builder(*pips_).Child("Pip", {.Width = 22, .Height = 22}).Boxed(i < made ? "pip-spent" : "pip");
    if (i < made) pip.Filling("Cross", 4).Add<DsImage>("close").SetColor("on-brand");
    // Only the newest cross jumps, and only if the count rose since an earlier Show; the first
    // Show has nothing to compare with.
    if (i == made - 1 && made_ && made > *made_) Animate(pip.Here).PunchScale({0.6f, 0.6f}, 0.35f);
  }
  made_ = made;
}

}
