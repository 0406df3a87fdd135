/*
 * Builds a page with a word, a coin, a purse and a mission card, and plays a reward sequence on it
 * in an endless loop. The template creates the Reward component first and then hands it the
 * animators and the text it drives; Play needs them from its first animation on, one second after
 * Started. Play awaits one animation after another, so each step begins when the one before it has
 * ended or been interrupted.
 */
#include "drive/gallery/Reward.h"

#include "pelto/animation/Kinorations.h"
#include "pelto/animation/KinoratorHolder.h"
#include "pelto/design/DsImage.h"
#include "pelto/design/DsImageSolid.h"
#include "pelto/ui/TextController.h"
#include "platform/frame/Wait.h"

namespace Drive {

void Reward::Started() { Run(Play()); }

Task<> Reward::Play() {
  using enum KinorationPreset;
  for (;;) {
    co_await Seconds(1);
    co_await Word->PlayAnimation(ActionPositive).OrInterrupted();
    co_await Coin->PlayAnimation(Intro).OrInterrupted();
    // GoToTarget is built with a FlyToTarget that names no target, so the target has to be given
    // here before it plays.
    Coin->SetDynamicAnimation(Purse->Owner());
    co_await Coin->PlayAnimation(GoToTarget).OrInterrupted();

    // The count runs from the old total to the new one, 1240 to 1265 in the first round. Both
    // bounds are read here, so coins_ may be raised only after this call.
    Purse->SetDynamicAnimation(coins_, coins_ + 25, [this](int now) { Amount->SetText(fmt::format("{}", now)); });
    coins_ += 25;
    co_await Purse->PlayAnimation(Collect).OrInterrupted();
    co_await Mission->PlayAnimation(ActionPositive).OrInterrupted();
    co_await Seconds(2);

    // Outro takes the card back to its Open layout, so that the next round can turn it to Done
    // again.
    co_await Mission->PlayAnimation(Outro).OrInterrupted();
  }
}

namespace {

// Makes one tile for each char, so the word must be plain ASCII: a UTF-8 letter of two bytes would
// be split over two tiles.
KinoratorBase& Letters(Builder& ui, std::string_view word) {
  auto row = ui.Row({.Height = 64, .Spacing = 6, .Stretch = false});
  for (char letter : word) {
    auto tile = row.Child("Tile", {60, 60}).Boxed("tile");
    tile.Letter("letter", std::string(1, letter));
    tile.Animated(
        {.ActionPositive = {
             {Jump(18), {.SpDuration = 0.18f}},
             Kinoration{Timeline(DataType::DsImageSolidPreset).To("tile-right", 0.2f).Wait(0.9f).To("tile", 0.4f)}}});
  }
  return row.Add<KinoratorHolder>(0.07f);
}

KinoratorBase& MissionCard(Builder& ui) {
  auto card = ui.Row({.Height = 84, .Spacing = 14, .Padding = Margins::Of(18, 0), .Stretch = false}).Boxed("card");
  auto& icon = card.Icon("goal", 44);
  auto& title = card.Text("strong", "Find five words", {.Grow = 1});
  auto badge = card.Row({.Padding = Margins::Of(10, 3), .Stretch = false}).Named("Badge").Boxed("badge");
  badge.Text("tag", "Done");

  auto& changer = card.Add<DsLayoutChanger>();
  // DsLayoutChange below refers to these layouts by name, so a name must be changed in both
  // places.
  changer.Record({
      {"Open", [&] { badge.Here.SetActive(false); }},
      {"Done",
       [&] {
         icon.SetSprite("goal-done");
         title.SetColor("ok");
         card.Here.Find<DsImageSolid>()->SetColor("ok-wash", "ok");
       }},
  });
  LayoutTransition how{.SpDuration = 0.5f, .ImageChangeType = ImageChangeType::Scale};
  return card.Animated({.Outro = DsLayoutChange(changer, "Open", how),
                        .ActionPositive = {DsLayoutChange(changer, "Done", how), {PopIn(0.5f), {.Object = "Badge"}}}});
}

}

const Template<Reward> RewardTemplate = [](Builder& ui) -> Reward& {
  auto page =
      ui.Column({.Grow = 1, .Spacing = 18, .Padding = {.Left = 22, .Right = 22, .Bottom = 20}, .Members = Align::Top});
  auto& reward = page.Add<Reward>();

  auto top = page.Row({.Height = 64, .Stretch = false});
  reward.Word = Letters(top, "MIREL");
  top.Gap();
  // This text must agree with the initial coins_ in Reward, because the first count starts from
  // that number.
  auto purse = top.Pill("coin", "1240");
  reward.Amount = *purse.Here.FindBelow<DsText>();
  reward.Purse = purse.Animated({.Collect = CountUp(5, 0.12f)});

  auto coin = top.Pinned("Coin", Anchors::At(0.28f, 0.5f), {34, 34});
  coin.Add<DsImage>("coin");
  reward.Coin = coin.Animated({.Intro = PopIn(), .GoToTarget = {FlyToTarget(), PopOut(0.1f)}});

  reward.Mission = MissionCard(page);
  return reward;
};

}
