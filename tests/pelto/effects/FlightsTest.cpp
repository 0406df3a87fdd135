/*
 * Sends items flying from a source to a target and checks which events are heard, in which order
 * and how often. The fixture notes the wallet's and the generator's events in one string, so their
 * order across both objects can be compared. StartUfos or FlyUfos begins a flight, Pass moves time
 * on in small frames, and Hear takes the record. The last two tests look at where items start and
 * how a template is filled in.
 */
#include "pelto/design/DesignSystemManager.h"
#include "pelto/design/DsImage.h"
#include "pelto/effects/GlintraUfoGenerator.h"
#include "platform/draw/Pixels.h"
#include "platform/frame/Engine.h"
#include "platform/scene/Camera.h"
#include "platform/scene/Canvas.h"
#include "platform/scene/TrailRenderer.h"

namespace Pelto {

namespace {

// A button, a wallet, and a record of what is said of the flights between them.
struct FlightsTest : testing::Test {
  Engine Running;
  DesignSystemManager Design{ASSETS "/design"};
  Node& Canvas = Running.Tree.Root().AddChild("Canvas");
  // Both are children of Canvas, so it has to be declared before them.
  Node &Button = Canvas.AddChild("Button"), &Wallet = Canvas.AddChild("Wallet");
  std::string Heard;

  FlightsTest() {
    Running.Tree.Root().AddChild("Camera").Add<Camera>();
    Canvas.Add<Platform::Canvas>();
    Button.Place.SetAnchoredPosition({0, -400});
    Button.Place.SetSize({200, 100});
    auto& coins = Wallet.Add<BagItem>("wallet");
    coins.OnFocus.Subscribe([this] { Heard += "focus "; });
    coins.OnCollect.Subscribe([this] { Heard += "+"; });
    coins.OnUnfocus.Subscribe([this] { Heard += "unfocus "; });
  }

  // Adds a new generator on a node of its own, with its four events written to Heard. A source or
  // target may be given as nodes or as the name of a BagItem.
  GlintraUfoGenerator& Generator(const TargetItem& from, const TargetItem& to, bool pops = true) {
    auto& generator = Canvas.AddChild("Generator")
                          .Add<GlintraUfoGenerator>(UfoSettings{
                              .Ufo = CoinUfo, .From = from, .To = to, .UseDefaultFallbackPopAnimation = pops});
    generator.OnFirstTargetReached.Subscribe([this] { Heard += "first "; });
    generator.OnAllTargetsReached.Subscribe([this] { Heard += "all "; });
    generator.OnComplete.Subscribe([this] { Heard += "complete "; });
    generator.Fallback.Subscribe([this] { Heard += "fallback "; });
    return generator;
  }

  // Runs frames of 0.02 seconds, since one long frame would not show the steps in between.
  void Pass(float seconds) {
    for (; seconds > 0; seconds -= 0.02f) Running.Frame(0.02f);
  }
  // Returns the record and empties it, so each check sees only what came since the last one.
  std::string Hear() { return std::exchange(Heard, ""); }
};

}

TEST_F(FlightsTest, TellOfEveryArrivalAndOfTheEnd) {
  auto& generator = Generator({Button}, "wallet");
  generator.StartUfos(3);
  // The wallet gets its focus within StartUfos, before a frame has run.
  EXPECT_EQ(Hear(), "focus ");
  Pass(4);
  // Each "+" precedes what is said about it: "first" follows the first arrival, "all" the last,
  // and only then come "unfocus" and "complete".
  EXPECT_EQ(Hear(), "+first ++all unfocus complete ");

  generator.StartUfos(1000);
  Pass(6);
  // A request for 1000 is cut to 20 items.
  EXPECT_EQ(std::ranges::count(Hear(), '+'), 20);
  EXPECT_TRUE(generator.Owner().Children()[0]->Children().empty());
}

// Screens lock themselves until the first one is there.
TEST_F(FlightsTest, OnlyRealArrivalsAreReportedButEveryWaiterGoesOn) {
  auto& hidden = Canvas.AddChild("Hidden");
  hidden.SetActive(false);
  // Asks for an inactive "wallet" while the only one is active, so no source is found.
  TargetItem asleep("wallet");
  asleep.ItemStatus = BagItem::Status::Inactive;
  struct {
    const char* What;
    TargetItem From, To;
    bool Pops;
    int Amount;
    // With no items only the focus is heard. Without a source the fallback is called whatever Pops
    // says. Without a target Pops decides between bursting, which ends in "complete", and the
    // fallback.
    const char* Heard;
  } cases[] = {
      {"nothing flies", {Button}, "wallet", true, 0, "focus "},
      {"less than nothing", {Button}, "wallet", true, -1, "focus "},
      {"nowhere to fly from", "nobody", "wallet", true, 2, "fallback "},
      {"nobody of that status", asleep, "wallet", true, 2, "fallback "},
      {"nowhere to fly to", {Button}, "nobody", false, 2, "fallback "},
      {"bursts on the spot", {Button}, "nobody", true, 2, "complete "},
      {"comes from where nobody looks", {hidden}, "wallet", true, 2, "focus +first +all unfocus complete "},
  };
  for (auto& [what, from, to, pops, amount, heard] : cases) {
    auto& generator = Generator(from, to, pops);
    generator.StartUfos(amount);
    auto first = generator.FirstTargetReached();
    Pass(4);
    // Waiting for the first arrival must end in all cases, or the waiter would hang. Its result
    // tells whether something really arrived.
    ASSERT_TRUE(first.Done()) << what;
    EXPECT_EQ(first.await_resume(), std::string_view(heard).contains("first")) << what;
    EXPECT_EQ(Hear(), heard) << what;
  }
}

// With the generator's node inactive there is nothing to see, yet the arrivals and the end are
// still reported in their usual order.
TEST_F(FlightsTest, WhatNobodySeesArrivesAtOnce) {
  auto& generator = Generator({Button}, "wallet");
  generator.Owner().SetActive(false);
  generator.StartUfos(2);
  EXPECT_EQ(Hear(), "focus ");
  Pass(1);
  EXPECT_EQ(Hear(), "+first +all unfocus complete ");
}

TEST_F(FlightsTest, SourcesAreThoseOfTheStart) {
  auto& source = Button.Add<BagItem>("source");
  TargetItem awake("source");
  awake.ItemStatus = BagItem::Status::Active;
  auto& generator = Generator(awake, "wallet");
  generator.StartUfos(2);
  // The source no longer fits the status asked for, but it was chosen in StartUfos and the flight
  // goes on.
  source.CurrentStatus = BagItem::Status::Inactive;
  Pass(4);
  EXPECT_EQ(Hear(), "focus +first +all unfocus complete ");
}

TEST_F(FlightsTest, ACancelledItemArrivesNowhereAndIsCountedOnce) {
  // The three moments catch the items at different stages. However many have arrived by then,
  // "complete" comes exactly once and last, and "first" is heard only together with a "+".
  for (float after : {0.1f, 0.7f, 0.95f}) {
    auto& generator = Generator({Button}, "wallet");
    generator.StartUfos(2);
    Pass(after);
    generator.CancelUfos();
    Pass(0.1f);
    // A second cancel must add nothing to the record.
    generator.CancelUfos();
    Pass(4);
    auto heard = Hear();
    EXPECT_EQ(heard.find("complete"), heard.rfind("complete")) << after;
    EXPECT_EQ(heard.contains("first"), heard.contains('+')) << heard;
    EXPECT_TRUE(generator.FirstTargetReached().Done());
    EXPECT_TRUE(heard.ends_with("unfocus complete ")) << heard;
    EXPECT_TRUE(generator.Owner().Children()[0]->Children().empty());
  }
}

TEST_F(FlightsTest, WhatGoesWithItsScreenGoesSilently) {
  Generator({Button}, "wallet").StartUfos(5);
  // Detach lets this flight run on without anyone holding it, so it too must cope with its nodes
  // going away.
  FlyUfos(CoinUfo, Button, "wallet", 5).Detach();
  Pass(0.9f);
  // Drops what was said before the screen goes. After Destroy the fixture's Canvas, Button and
  // Wallet must not be used.
  Hear();
  Canvas.Destroy();
  Pass(4);
  EXPECT_EQ(Hear(), "");
}

TEST_F(FlightsTest, OneCallIsEnough) {
  auto flight = FlyUfos(CoinUfo, Button, "wallet", 10);
  EXPECT_FALSE(flight.Done());
  Pass(5);
  EXPECT_TRUE(flight.Done());
  // "first" and "all" are missing because nothing here listens to the generator that FlyUfos uses.
  EXPECT_EQ(Hear(), "focus ++++++++++unfocus ");
  EXPECT_TRUE(FlyUfos(CoinUfo, Button, "wallet", 0).Done());
  // Only the button and the wallet are left, so FlyUfos has removed what it added.
  EXPECT_EQ(Canvas.Children().size(), 2u);
}

TEST_F(FlightsTest, ItemsAreStrewnOverTheirSource) {
  // Positions come in world units. Dividing by the canvas's scale brings them back to the units of
  // the radii.
  float unit = Canvas.Place.Scale().X;
  Vec2 middle = Button.Place.Position();
  // A slice of 90 degrees leaves the quarter in which x and y are both positive, between 50 and 80
  // from the middle.
  SpreadSetup ring{.SpreadType = SpreadSetup::Type::Circle, .InnerRadius = 50, .OuterRadius = 80, .AngleSlice = 90};
  for (Vec2 at : ring.PositionsAround(Button, 20)) {
    Vec2 away = (at - middle) / unit;
    EXPECT_TRUE(away.Length() > 49.9f && away.Length() < 80.1f && away.X > -0.1f && away.Y > -0.1f);
  }
  // Area values are shares of the source's size: 0.5 for both ends of X is its middle. The 7 is
  // held to the button's edge, so y stays within half its height of 100.
  SpreadSetup line{.SpreadType = SpreadSetup::Type::RectArea, .MinAreaX = 0.5f, .MaxAreaX = 0.5f, .MaxAreaY = 7};
  for (Vec2 at : line.PositionsAround(Button, 20)) {
    EXPECT_NEAR(at.X, middle.X, 1e-4f);
    EXPECT_LE(std::abs(at.Y - middle.Y), 50.1f * unit);
  }
}

TEST_F(FlightsTest, OneTemplateFliesManyThings) {
  auto heart = Sprite::FromPixels(Pixels(4, 4), "heart");
  auto& ufo = CoinUfo.Under(Canvas);
  auto& icon = *ufo.Owner().FindBelow<GlintraCustomizeImage>();
  // Each entry is matched to a part by name and changes only what it sets. An entry such as
  // "Nobody" that matches no part is passed over.
  ufo.Setup({{.Name = "Icon", .Sprite = heart, .Scale = Range{0.8f, 1.2f}},
             {.Name = "Trail Renderer", .TrailWidthMultiplier = 2},
             {.Name = "Nobody", .Scale = Range{9}}});
  EXPECT_EQ(icon.Find<DsImage>()->GetSprite(), heart);
  // The scale is drawn from 0.8 to 1.2, so it can only be checked to within 0.2 of 1.
  EXPECT_NEAR(icon.Place().Scale().X, 1, 0.2f);
  EXPECT_EQ(ufo.Find<TrailRenderer>()->Band.WidthMultiplier, 2);
}

}
