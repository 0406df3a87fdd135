/*
 * Plays animations on small node trees in a running engine, frame by frame, and checks positions,
 * alpha, callbacks and logged names at chosen moments. Cards are set up by preset and then either
 * played directly or driven by sequencers and holders. Follow records how each awaited animation
 * came out. The timings lean on the fixed frame of 0.01 seconds, and names that could not be
 * resolved gather in DsLogger, which a test has to empty before it ends.
 */
#include "pelto/animation/Kinorations.h"
#include "pelto/animation/KinoratorHolder.h"
#include "pelto/animation/KinoratorSequencer.h"
#include "pelto/design/Bag.h"
#include "pelto/design/DesignSystemManager.h"
#include "pelto/design/DsButton.h"
#include "pelto/design/DsImageSolid.h"
#include "pelto/design/DsLogger.h"
#include "pelto/ui/Template.h"
#include "platform/frame/Engine.h"
#include "platform/ui/CanvasGroup.h"

namespace Pelto {

using enum KinorationPreset;

namespace {

struct Animations : testing::Test {
  Engine Running;
  DesignSystemManager Design{ASSETS "/design"};
  Node& Page = Running.Tree.Root().AddChild("Page");
  std::vector<std::string> Ends;

  // Names left in the log by earlier tests are thrown away here, so that the check in the
  // destructor concerns this test alone.
  Animations() {
    Page.Place.SetSize({600, 1000});
    DsLogger::TakeUnknown();
  }
  // A test that provokes unknown names must take them itself, or it fails here.
  ~Animations() override { EXPECT_EQ(DsLogger::TakeUnknown(), std::vector<std::string>()); }

  Kinorator& Card(PerPreset<KinorationPresetSetup> setups, const char* name = "Card") {
    auto& card = Page.AddChild(name);
    card.Place.SetSize({100, 50});
    return card.Add<Kinorator>(std::move(setups));
  }

  // Steps of 0.01f add up to slightly less than the wanted time, so the end is set a microsecond
  // early. Without that, Run(0.1) could make an eleventh frame.
  void Run(double seconds) {
    for (double end = Running.Time.Time() + seconds - 1e-6; Running.Time.Time() < end;) Running.Frame(0.01f);
  }

  // The awaited value is true when the animation reached its end and false when it was replaced,
  // refused, killed or destroyed. Entries stand in the order of ending, not of starting. The name
  // is kept as a pointer across the wait, so pass a literal.
  Task<> Follow(const char* name, Playing playing) {
    bool ended = co_await playing;
    Ends.push_back(std::string(name) + (ended ? " ended" : " gave way"));
  }
};

// The card must have a CanvasGroup by now, as the result of Find is used unchecked.
float AlphaOf(const KinoratorBase& card) { return card.Find<CanvasGroup>()->Alpha(); }

Kinoration Slide(float to, float seconds) {
  return {Timeline(DataType::AnchoredPositionX).To(to, seconds, Ease::Linear)};
}

}

TEST_F(Animations, WaitAsTheyBeginAndEndWhereThingsRest) {
  auto& card = Card({.Intro = PopIn(0.3f), .Outro = FadeOut(0.2f)});
  // Alpha 0.8 and scale 2 are set before the first frame and so become the state of rest. The
  // intro then waits at alpha 0 and scale 1.4, which is 0.7 of the resting 2, and has to come back
  // to 0.8 and 2 rather than to 1.
  card.Owner().Add<CanvasGroup>().SetAlpha(0.8f);
  card.Place().SetScale(2);
  Run(0.1);
  EXPECT_EQ(AlphaOf(card), 0);
  EXPECT_NEAR(card.Place().Scale().X, 1.4f, 1e-4f);

  Follow("Intro", card.PlayAnimation(Intro, 0.2f)).Detach();
  // At 0.15 the delay of 0.2 is still running. The next 0.4 seconds reach 0.55, past the end at
  // 0.2 + 0.3.
  Run(0.15);
  EXPECT_EQ(AlphaOf(card), 0);
  Run(0.4);
  EXPECT_FLOAT_EQ(AlphaOf(card), 0.8f);
  EXPECT_FLOAT_EQ(card.Place().Scale().X, 2);

  Follow("Outro", card.PlayAnimation(Outro)).Detach();
  Run(0.02);
  // The pointer passes through as soon as the outro begins, long before the card has faded.
  EXPECT_FALSE(card.Find<CanvasGroup>()->BlocksPointer);
  Run(0.3);
  EXPECT_EQ(AlphaOf(card), 0);
  EXPECT_EQ(Ends, (std::vector<std::string>{"Intro ended", "Outro ended"}));
}

TEST_F(Animations, GiveWayToLaterOnesOrRefuseThem) {
  auto& card = Card({.Outro = FadeOut(0.2f), .Action = Slide(100, 0.2f)});
  Run(0.02);
  Follow("First", card.PlayAnimation(Action)).Detach();
  // Half of the slide's 0.2 seconds are over when the outro takes its place.
  Run(0.1);
  Follow("Second", card.PlayAnimation(Outro)).Detach();
  Run(0.3);
  EXPECT_EQ(Ends, (std::vector<std::string>{"First gave way", "Second ended"}));

  // From here on the running animation wins. The fourth is refused at once, which is why it is
  // noted ahead of the third.
  card.WaitCompleteBeforePlaying = true;
  Follow("Third", card.PlayAnimation(Action)).Detach();
  Follow("Fourth", card.PlayAnimation(Action)).Detach();
  Run(0.3);
  EXPECT_EQ(Ends[2], "Fourth gave way");
  EXPECT_EQ(Ends[3], "Third ended");

  // On an inactive node there is nothing to show, so the animation counts as ended and not as
  // given way.
  card.Owner().SetActive(false);
  Follow("Unseen", card.PlayAnimation(Outro)).Detach();
  Run(0.01);
  EXPECT_EQ(Ends[4], "Unseen ended");
  card.Owner().SetActive(true);
  Follow("Gone", card.PlayAnimation(Action)).Detach();
  // Destroying the node ends the wait with false, while a new play on it throws.
  card.Owner().Destroy();
  EXPECT_THROW(card.PlayAnimation(Action), DestroyedObjectError);
  Run(0.01);
  EXPECT_EQ(Ends[5], "Gone gave way");
}

TEST_F(Animations, StayWhereTheyAreKilled) {
  auto& card = Card({.Action = Slide(100, 0.2f)});
  Run(0.02);
  Follow("Slide", card.PlayAnimation(Action)).Detach();
  Run(0.1);
  // Killing halfway leaves the card where it was: it neither jumps to 100 nor returns to 0.
  card.Kill();
  float x = card.Place().AnchoredPosition().X;
  Run(0.2);
  EXPECT_EQ(card.Place().AnchoredPosition().X, x);
  EXPECT_EQ(Ends, std::vector<std::string>{"Slide gave way"});
}

TEST_F(Animations, WhatNobodyAuthoredIsOverAndNamed) {
  auto& card = Card({.Intro = PopIn()});
  // A preset without a setup still completes, so nobody who awaits it hangs. The log gets its name
  // and the path of the node.
  Follow("Collect", card.PlayAnimation(Collect)).Detach();
  Run(0.1);
  EXPECT_EQ(Ends, std::vector<std::string>{"Collect ended"});
  EXPECT_EQ(DsLogger::TakeUnknown(), std::vector<std::string>{"animation \"(Page) => Card: Collect\""});

  // Nothing is played here. The sequencer names the Action its member lacks merely by being set
  // up.
  Page.Add<KinoratorSequencer>(KinoratorSequencer::Setups{.Action = {{card}}});
  Run(0.02);
  EXPECT_EQ(DsLogger::TakeUnknown(), std::vector<std::string>{"animation \"(Page) => Card: Action\""});
}

TEST_F(Animations, StepsFollowEachOtherByTheirLengths) {
  std::vector<std::string> steps;
  auto note = [&](const char* name) {
    // The name is captured by value because the event fires long after this call has returned.
    // Times are rounded to tenths, which hides the odd frame.
    return EngineEvent([&, name] { steps.push_back(fmt::format("{} {:.1f}", name, Running.Time.Time())); });
  };
  // The slides last 0.3, then 0.4 / 2 = 0.2 through TimeScale, then 0.1 because SpDuration
  // replaces 0.5. Together that is 0.6, and the notes take no time.
  auto& card = Card({.Action = {note("a"),
                                Slide(30, 0.3f),
                                note("b"),
                                {Slide(60, 0.4f), {.TimeScale = 2}},
                                note("c"),
                                {Slide(0, 0.5f), {.SpDuration = 0.1f}},
                                note("d")},
                     .Idle = {Slide(20, 0.1f).Loop()}});
  Run(0.1);
  EXPECT_FLOAT_EQ(card.GetAnimDuration(Action), 0.6f);
  // Played at 0.1 with a delay of 0.1, the steps begin at 0.2. Adding 0.3, 0.2 and 0.1 gives the
  // 0.5, 0.7 and 0.8 expected below.
  Follow("All", card.PlayAnimation(Action, 0.1f)).Detach();
  Run(0.75);
  EXPECT_EQ(steps, (std::vector<std::string>{"a 0.2", "b 0.5", "c 0.7", "d 0.8"}));
  EXPECT_TRUE(Ends.empty());
  Run(0.4);
  EXPECT_EQ(Ends.size(), 1);

  Follow("Idle", card.PlayAnimation(Idle)).Detach();
  // A looping timeline never completes by itself, so even five seconds add no entry.
  Run(5);
  EXPECT_EQ(Ends.size(), 1);
}

TEST_F(Animations, ALayoutThatChangesMeanwhileDecidesWhereThingsRest) {
  Page.Add<Column>(Column::Options{.ControlWidth = false, .ControlHeight = false});
  Page.AddChild("Above").Place.SetSize({100, 100});
  auto& card = Card({.Intro = RiseIn(0.4f, 40)});
  // Set before the first frame, so the card starts its intro without a call to PlayAnimation.
  card.PlayOnStart = true;
  Run(0.03);
  // Below the 100 of Above, the middle of the card rests near -125, and the intro starts 40 lower.
  // Shortly after the start it is therefore still under -150.
  EXPECT_LT(card.Place().AnchoredPosition().Y, -150);
  // Hiding Above in mid-flight moves the resting place up to -25, half the card's height. The
  // intro must end there and not at the place it set out for.
  Page.Children()[0]->SetActive(false);
  Run(0.5);
  EXPECT_FLOAT_EQ(card.Place().AnchoredPosition().Y, -25);
}

TEST_F(Animations, ComeInFromAndGoOutOverTheEdges) {
  struct {
    MoveFromBorderDirections in, out;
    Vec2 start, end;
  } cases[] = {
      {MoveFromBorderDirections::FromUp, MoveFromBorderDirections::ToDown, {0, 535}, {0, -535}},
      {MoveFromBorderDirections::FromLeft, MoveFromBorderDirections::ToRight, {-360, 0}, {360, 0}},
  };
  for (auto& [in, out, start, end] : cases) {
    auto& card = Card({.Intro = SpecialMoveFromBorder(in, 0.2f, 10), .Outro = SpecialMoveFromBorder(out, 0.2f, 10)});
    Run(0.05);
    // The card waits outside before anything is played.
    EXPECT_EQ(card.Place().AnchoredPosition(), start);
    card.PlayAnimation(Intro);
    Run(0.3);
    EXPECT_EQ(card.Place().AnchoredPosition(), Vec2());
    card.PlayAnimation(Outro);
    Run(0.3);
    EXPECT_EQ(card.Place().AnchoredPosition(), end);
  }
}

TEST_F(Animations, FlyToWhatTheyAreGivenAndRestThere) {
  auto& coin = Card({.Action = Jump(20), .GoToTarget = FlyToTarget(0.3f)}, "Coin");
  auto& purse = Page.AddChild("Purse");
  purse.Place.SetAnchoredPosition({200, 300});
  purse.Add<BagItem>("coins");
  Run(0.05);

  int arrived = 0;
  // The target is handed over before playing, and the callback must come once per flight.
  coin.SetDynamicAnimation(*purse.Find<BagItem>(), [&] { arrived++; });
  coin.PlayAnimation(GoToTarget);
  Run(0.1);
  purse.Place.SetAnchoredPosition({100, 300});  // too late for this flight
  Run(0.3);
  EXPECT_EQ(coin.Place().AnchoredPosition(), Vec2(200, 300));
  EXPECT_EQ(arrived, 1);
  // The jump starts from the place the flight reached and returns to it. Had the coin kept its
  // first resting place, it would land at 0, 0.
  coin.PlayAnimation(Action);
  Run(1);
  EXPECT_EQ(coin.Place().AnchoredPosition(), Vec2(200, 300));
}

TEST_F(Animations, SayWhatTheyMoveByItsNameOrPlace) {
  Kinoration far{Timeline(DataType::AnchoredPositionX).By(10, 0.1f)};
  auto& card = Card(
      {.Action = {{far, {.Object = "Icon"}}, {far, {.Object = FirstChild}}, {far, {.Object = "Badge"}}}, .Idle = far});
  auto& ground = card.Owner().AddChild("Ground");
  // This marks Ground as left out when the first child is looked for, so Title is moved in its
  // stead.
  ground.Add<KinoratorChildConfig>();
  auto& title = card.Owner().AddChild("Title");
  auto& icon = title.AddChild("Icon");
  Run(0.05);
  auto moved = [&] {
    return fmt::format("{} {} {} {}", card.Place().AnchoredPosition().X, ground.Place.AnchoredPosition().X,
                       title.Place.AnchoredPosition().X, icon.Place.AnchoredPosition().X);
  };
  // By adds 10 to where the thing is, so a second round gives 20. The icon's number is relative to
  // Title and doesn't include Title's own way.
  for (auto* state : {"0 0 10 10", "0 0 20 20"}) {
    card.PlayAnimation(Action);
    Run(0.4);
    EXPECT_EQ(moved(), state);
  }
  // Two rounds missed the badge, yet it is named once.
  EXPECT_EQ(DsLogger::TakeUnknown(), std::vector<std::string>{"object \"(Page) => Card: Badge\""});

  // With this set, FirstChild means the card itself: it goes to 10, Title stays at 20 and the icon
  // goes on to 30.
  card.UseFirstChildAsMain = true;
  card.PlayAnimation(Action);
  Run(0.4);
  EXPECT_EQ(moved(), "10 0 20 30");
  // Empties the log again, or the destructor would complain of the badge.
  DsLogger::TakeUnknown();
}

TEST_F(Animations, MoveTheMaterialsOfPicturesPiecesAndTexts) {
  auto& card = Card({.Action = Kinoration{Timeline(DataType::MaterialPropertyFloat("_Slide")).To(1, 0.1f)}});
  auto& piece = card.Owner().Add<DsSpriteRenderer>("star");
  piece.SetMaterial(Material("Shine"));
  Run(0.05);
  card.PlayAnimation(Action);
  Run(0.2);
  // Read through the piece, since what counts is the material it holds after the animation.
  EXPECT_EQ(piece.GetMaterial()->Number("_Slide"), 1);
}

TEST_F(Animations, TellWhoeverWantsToKnow) {
  std::string heard;
  auto listenTo = [&](KinoratorBase& animator, char name) {
    // The name is copied into the listener, as the parameter is gone when the event comes. The
    // reference to heard is good for the whole test.
    animator.OnStart.Subscribe([&, name](auto preset) { heard += fmt::format("{}<{} ", name, PresetName(preset)); });
    animator.OnComplete.Subscribe([&, name](auto preset) { heard += fmt::format("{}>{} ", name, PresetName(preset)); });
  };
  auto& card = Card({.Outro = Slide(5, 0.1f), .Action = Slide(10, 0.1f)});
  // The numbers are starting times counted from the beginning. An entry without a preset plays the
  // one asked of the sequencer, so the card does Action from 0.1 to 0.2 and Outro from 0.3 to 0.4.
  auto& all = Page.Add<KinoratorSequencer>(KinoratorSequencer::Setups{.Action = {{card, 0.1f}, {card, 0.3f, Outro}}});
  listenTo(card, 'c');
  listenTo(all, 'a');
  Run(0.05);
  all.PlayAnimation(Action);
  Run(0.5);
  EXPECT_EQ(heard, "a<Action c<Action c>Action c<Outro c>Outro a>Action ");

  heard.clear();
  card.PlayAnimation(Action, 0.1f);
  Run(0.05);
  // The action is replaced during its delay, so neither its start nor its completion is told.
  card.PlayAnimation(Outro);
  Run(0.05);
  // Going inactive cuts the outro short without a completion. The action then asked for completes
  // at once and without a start, before another frame has run.
  card.Owner().SetActive(false);
  card.PlayAnimation(Action);
  EXPECT_EQ(heard, "c<Outro c>Action ");
}

TEST_F(Animations, CountToTheExactValue) {
  auto& label = Card({.Action = CountUp(10, 0.1f)});
  Run(0.05);
  struct {
    int from, to;
    double seconds;
  } cases[] = {{0, 33, 0.3}, {50, 10, 0.4}, {7, 7, 0}, {0, 4, 0}};
  // The seconds allow 0.1 for each full ten of the difference: 33 gives 0.3, 40 gives 0.4, while 0
  // and 4 give nothing. The target must be told even then.
  for (auto& [from, to, seconds] : cases) {
    std::vector<int> told;
    // The callback refers to this round's list, so the next round has to replace it before it
    // plays.
    label.SetDynamicAnimation(from, to, [&](int now) { told.push_back(now); });
    label.PlayAnimation(Action);
    Run(seconds + 0.03);
    ASSERT_FALSE(told.empty());
    EXPECT_EQ(told.back(), to);
    // More than five calls mean that it counted. A difference too small for that is told in a few.
    EXPECT_EQ(told.size() > 5, seconds > 0);
  }
}

TEST_F(Animations, KeepATargetAndACountThatWereSetOneAfterTheOther) {
  // Both orders are tried, because setting the target must not erase the count, nor the other way
  // round.
  for (bool targetFirst : {true, false}) {
    auto& coin = Card({.Action = CountUp(10, 0.1f), .GoToTarget = FlyToTarget(0.1f)});
    int shown = 0;
    if (targetFirst) coin.SetDynamicAnimation(Vec2{30, 40});
    coin.SetDynamicAnimation(0, 10, [&](int now) { shown = now; });
    if (!targetFirst) coin.SetDynamicAnimation(Vec2{30, 40});
    for (auto preset : {GoToTarget, Action}) {
      coin.PlayAnimation(preset);
      Run(0.3);
    }
    // A target given as a Vec2 is compared with Position, unlike the flight to the purse, which is
    // compared with AnchoredPosition.
    EXPECT_NEAR(coin.Place().Position().X, 30, 1e-3f);
    EXPECT_EQ(shown, 10);
  }
}

TEST_F(Animations, GroupsPlayTheirMembersOneAfterTheOther) {
  auto& row = Page.AddChild("Row");
  std::vector<Kinorator*> tiles;
  for (int i = 0; i < 4; i++)
    tiles.push_back(&row.AddChild("Tile").Add<Kinorator>(PerPreset<KinorationPresetSetup>{.Action = Slide(10, 0.1f)}));
  // The inactive tile is passed over and takes up no turn: the third tile follows 0.1 after the
  // first.
  tiles[1]->Owner().SetActive(false);
  auto& holder = row.Add<KinoratorHolder>(0.1f);
  auto& lamp = Card({.Outro = Slide(50, 0.1f)});
  auto& all = Page.Add<KinoratorSequencer>(KinoratorSequencer::Setups{.Action = {{holder, 0.1f}, {lamp, 0.5f, Outro}}});
  Run(0.05);
  // The lamp ends last, at 0.5 + 0.1. The holder is done by 0.1 + 2 * 0.1 + 0.1 = 0.4.
  EXPECT_FLOAT_EQ(all.GetAnimDuration(Action), 0.6f);

  auto moved = [&] {
    std::string state;
    for (auto* tile : tiles) state += tile->Place().AnchoredPosition().X > 0 ? 'x' : '.';
    return state + (lamp.Place().AnchoredPosition().X > 0 ? 'x' : '.');
  };
  Follow("All", all.PlayAnimation(Action)).Detach();
  struct {
    double at;
    const char* state;
  } moments[] = {{0.08, "....."}, {0.16, "x...."}, {0.26, "x.x.."}, {0.36, "x.xx."}, {0.56, "x.xxx"}};
  double now = 0;
  for (auto& [at, state] : moments) {
    // The moments are absolute while Run takes a length, hence the difference.
    Run(at - now);
    now = at;
    EXPECT_EQ(moved(), state) << at;
  }
  Run(0.1);
  EXPECT_EQ(Ends.size(), 1);
}

TEST_F(Animations, AGroupDecidesHowItsMembersWait) {
  Kinorator *quiet, *waiting;
  Page.BuildBelow([&] {
    Builder ui(Page);
    quiet = &ui.Child("Quiet").Animated({.Intro = PopIn()});
    quiet->PlayOnStart = true;
    auto& still = ui.Child("Still").Add<KinoratorSequencer>(KinoratorSequencer::Setups{.Intro = {{*quiet}}});
    // With this off, the group leaves its member as it is, and the member doesn't start by itself
    // either, despite PlayOnStart. That is why Quiet stands at full alpha after 0.1.
    still.SetupInitialStateOnAwake = false;
    waiting = &ui.Child("Waiting").Animated({.Intro = PopIn(), .IntroPositive = FadeIn()});
    auto& inner = ui.Child("Inner").Add<KinoratorHolder>();
    inner.KinoratorList = {*waiting};
    // The preset passes from Outer through Inner down to Waiting, which therefore waits as its
    // IntroPositive begins: transparent, but at full scale. Waiting for its own Intro would have
    // shrunk it.
    ui.Child("Outer").Add<KinoratorSequencer>(KinoratorSequencer::Setups{.Intro = {{inner, 0, IntroPositive}}});
  });
  Run(0.1);
  EXPECT_EQ(AlphaOf(*quiet), 1);
  EXPECT_EQ(AlphaOf(*waiting), 0);
  EXPECT_EQ(waiting->Place().Scale(), Vec2(1, 1));
}

TEST_F(Animations, KnowWhetherTheyMoveThings) {
  EXPECT_TRUE(Slide(10, 1).HasTransformPositionAnimation());
  EXPECT_FALSE(Slide(10, 1).HasTransformScaleAnimation());
  EXPECT_TRUE(Spin().HasTransformRotationAnimation());
  // A count is reckoned among the transform animations, a fade is not.
  EXPECT_TRUE(CountUp().HasTransformAnimation());
  EXPECT_FALSE(FadeIn().HasTransformAnimation());
}

TEST_F(Animations, WhatCantBeTweenedChangesForAllNodesAtOnce) {
  auto &first = Page.AddChild("First"), &second = Page.AddChild("Second");
  auto& icon = second.Add<DsImage>("star");
  auto& group = second.Add<CanvasGroup>();
  auto& changer = Page.Add<DsLayoutChanger>();
  // Recording runs these changes to learn what they do. The alpha is still 1 further down, so they
  // don't stay in force.
  changer.Record({{"Open", [] {}}, {"Closed", [&] {
                                      first.Place.SetScale(2);
                                      icon.SetSprite("check");
                                      group.SetAlpha(0);
                                      group.SetInteractable(false);
                                    }}});
  auto& animator = Page.Add<Kinorator>(PerPreset<KinorationPresetSetup>{
      .Action = DsLayoutChange(changer, "Closed", {.SpDuration = 0.1f, .Delay = 0.5f})});
  Run(0.02);
  animator.PlayAnimation(Action);
  Run(0.2);
  // Sprite and interactability have no values in between, so they switch at the start without
  // heeding the delay of 0.5. The alpha waits for it and then takes 0.1.
  EXPECT_EQ(icon.Design().Icon.SelectedId(), "check");
  EXPECT_FALSE(group.Interactable());
  EXPECT_EQ(group.Alpha(), 1);
  Run(0.5);
  EXPECT_EQ(group.Alpha(), 0);
}

TEST_F(Animations, LeadFromOneLayoutToAnother) {
  auto& card = Page.AddChild("Card");
  card.Place.SetSize({100, 100});
  auto& box = card.Add<DsImageSolid>("card");
  auto& icon = card.AddChild("Icon").Add<DsImage>("star");
  auto& note = card.AddChild("Note");
  auto& changer = card.Add<DsLayoutChanger>();
  // Large doesn't mention the note that Small hides, and still shows it: a layout doesn't build on
  // the one recorded before.
  changer.Record({{"Small", [&] { note.SetActive(false); }}, {"Large", [&] {
                                                                card.Place.SetSizeDelta({200, 100});
                                                                box.SetSolidPreset("tile");
                                                                icon.SetSprite("check");
                                                              }}});
  auto& animator = card.Add<Kinorator>(PerPreset<KinorationPresetSetup>{
      .Action =
          DsLayoutChange(changer, "Large",
                         {.SpDuration = 0.4f, .EaseType = Ease::Linear, .ImageChangeType = ImageChangeType::Scale})});
  Run(0.05);
  animator.PlayAnimation(Action);
  Run(0.1);
  // The new name is reported from the start, while the nodes are still on their way.
  EXPECT_EQ(changer.GetCurrentLayoutName(), "Large");
  // A quarter of 0.4 seconds has passed, so the width is 100 + 100 / 4 = 125. A frame is worth
  // 2.5, and the tolerance covers two.
  EXPECT_NEAR(card.Place.Size().X, 125, 5);
  // With Scale the old picture shrinks first, here to about half, and the new one appears later
  // and grows back to 1.
  EXPECT_EQ(icon.Design().Icon.SelectedId(), "star");
  EXPECT_NEAR(icon.Place().Scale().X, 0.5f, 0.1f);
  EXPECT_TRUE(note.IsActive());
  Run(0.5);
  EXPECT_EQ(card.Place.Size().X, 200);
  EXPECT_EQ(box.Design().Solid.SelectedId(), "tile");
  EXPECT_EQ(icon.Design().Icon.SelectedId(), "check");
  EXPECT_EQ(icon.Place().Scale(), Vec2(1, 1));
}

}
