/*
 * Builds the two forms of a puzzle card: a square one, and a wide one that also puts the status
 * into words. Both use AddMarks for the tag and checks, and Finish for the border and the button.
 * The look is settled while the card is built, so a change of progress needs a new card.
 */
#include "mirel/screens/home/cards/PuzzleCardTemplate.h"

#include "mirel/services/values/GameFacts.h"
#include "pelto/design/DsImage.h"
#include "pelto/design/DsImageSolid.h"
#include "pelto/text/TextKeys.h"
#include "pelto/ui/TextController.h"

namespace Mirel::Home {

namespace {

constexpr float SquareHeight = 178, WideHeight = 206;

struct StatusLook {
  const char* Border;
  TextKey Caption;
};

// A null border tells Finish to leave the card's border as it is. Any status other than Completed
// and Started gets the play caption.
StatusLook LookOf(PuzzleStatus status) {
  if (status == PuzzleStatus::Completed) return {"ok", TextKey::daily_complete};
  if (status == PuzzleStatus::Started) return {"coin", TextKey::daily_in_progress};
  return {nullptr, TextKey::daily_play_now};
}

void AddCheck(Builder& marks, std::string name, std::string_view color, float size) {
  auto disc = marks.Child(std::move(name), {size, size}).Boxed("dot", color);
  // The margin grows with the disc: 4.16 at size 26 on square cards, 6.4 at size 40 on wide ones.
  disc.Filling("Tick", size * 0.16f).Add<DsImage>("check").SetColor("on-brand");
}

// The tag comes first, then one disc for each finished mode, so Both adds two. A card that isn't
// new and has no check adds nothing.
void AddMarks(Builder& marks, const PuzzleCard& card, float size) {
  auto check = card.State.Check;
  if (card.IsNew) {
    auto tag = marks.Row({.Padding = Margins::Of(9, 2), .Stretch = false}).Named("New").Boxed("tag");
    tag.Text("tag", TextKey::stats_new_tag, {.Color = "on-brand"});
  }
  if (check == CardCheck::Regular || check == CardCheck::Both) AddCheck(marks, "RegularDone", "ok", size);
  if (check == CardCheck::Hard || check == CardCheck::Both) AddCheck(marks, "HardDone", "hard", size);
}

PuzzleCardController& Finish(Builder& face, const PuzzleCard& card) {
  if (auto* border = LookOf(card.State.Border).Border) face.Here.Find<DsImageSolid>()->SetColor({}, border);
  return Clickable<PuzzleCardController>(std::string(FactsOf(card.GameMode).Name), face.Control());
}

}

PuzzleCardController& AddSquareCard(Builder& row, const PuzzleCard& card) {
  auto& game = FactsOf(card.GameMode);
  Margins padding{.Left = 8, .Right = 8, .Top = 29};
  auto face = row.Pressable(
      "Card",
      {.Height = SquareHeight, .Grow = 1, .Spacing = 11, .Padding = padding, .Members = Align::Top, .Stretch = false});
  face.Icon(fmt::format("{}-card", game.Name), 82);
  face.Text("card", game.Title, {.Height = 30});

  // Pinned over the corner instead of stacked with the rest, so the icon and title stay in place
  // whether or not there are marks.
  auto marks = face.Pinned("Marks", Anchors::At(1, 1), {150, 26}, {-8, -8});
  marks.Add<Row>(Row::Options{.Spacing = 3, .ChildAlignment = Align::Right});
  AddMarks(marks, card, 26);
  return Finish(face, card);
}

PuzzleCardController& AddWideCard(Builder& row, const PuzzleCard& card) {
  auto& game = FactsOf(card.GameMode);
  Stack across{.Height = WideHeight, .Grow = 1, .Spacing = 24, .Padding = Margins::Of(26, 0), .Stretch = false};
  auto face = row.Pressable("Card", across, Axis::Horizontal);
  face.Row({.Width = 150, .Height = 150, .Stretch = false})
      .Boxed("wash", fmt::format("{}-wash", game.Name))
      .Icon(fmt::format("{}-card", game.Name), 96);

  auto words = face.Column({.Grow = 1, .Members = Align::Left});
  words.Text("title", game.Title, {.Height = 48});
  words.Text("body", LookOf(card.State.Border).Caption).Owner().Name = "Status";

  auto marks = face.Row({.Spacing = 6, .Stretch = false});
  AddMarks(marks, card, 40);
  // The icon stands in for the checks, so a card with a finished mode doesn't get it.
  if (card.State.Check == CardCheck::None) marks.Icon("next", 32, "faint");
  return Finish(face, card);
}

}
