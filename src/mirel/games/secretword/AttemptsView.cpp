/*
 * Shows the theme of a secret word puzzle beside the number of attempts, as text and as a row of
 * dots. Add builds the row with empty texts, so ShowTheme and ShowAttempts have to be called
 * before it says anything.
 */
#include "mirel/games/secretword/AttemptsView.h"

#include "mirel/widgets/controls/Texts.h"
#include "pelto/text/TextKeys.h"

namespace Mirel::SecretWord {

// If there are more attempts than this, dots are shown only for the latest ones.
constexpr int MostDots = 12;

AttemptsView& AttemptsView::Add(Builder& column) {
  auto row = column.Row({.Height = 64, .Spacing = 12, .Stretch = false});
  auto& view = row.Add<AttemptsView>();
  row.Child("Patch", {.Width = 60, .Height = 60}).Boxed("guess-patch").Icon("secretword-plain", 42, "secretword-text");

  auto titles = row.Column({.Grow = 1, .Spacing = -4, .Members = Align::Left});
  titles.Text("small", Filled(TextKey::share_search_today_topic, ""), {.Height = 24});
  view.theme_ = titles.PlayerText("theme", "", {.Height = 50});
  view.theme_->Owner().Name = "Theme";

  auto tries = row.Column({.Spacing = 6, .Members = Align::Right, .Stretch = false});
  view.text_ = tries.Text("strong", "");
  view.text_->Owner().Name = "Tries";
  view.dots_ = tries.Row({.Spacing = 4, .Stretch = false}).Here;
  return view;
}

void AttemptsView::ShowTheme(const std::string& theme) { theme_->SetText(theme); }

void AttemptsView::ShowAttempts(int made, int allowed) {
  text_->SetText(Filled(TextKey::secretword_attempts_text, made, allowed));
  // The dots are built anew each time, so `allowed` may change between calls.
  dots_->DestroyChildren();
  // With 15 allowed and 5 made, `i` runs from 3 to 14: 12 dots, of which those for 3 and 4 are
  // spent.
  for (int i = std::max(0, allowed - MostDots); i < allowed; i++)
    Builder(*dots_).Child("Dot", {.Width = 11, .Height = 11}).Boxed(i < made ? "try-spent" : "try");
}

}
