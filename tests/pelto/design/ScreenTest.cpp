/*
 * Builds small screens with Builder inside a running engine, then presses, drags and changes
 * layouts, and checks the resulting places, colours and preset names. Build sets up a page and
 * runs one frame, so sizes are known when a test reads them. Pointers to parts are filled in by
 * the page callback and used afterwards. Unknown preset or layout names gather in DsLogger, and
 * the fixture's destructor fails the test if any are left, so a test that provokes one must take
 * it out itself.
 */
#include "pelto/design/Bag.h"
#include "pelto/design/DesignSystemManager.h"
#include "pelto/design/DsButton.h"
#include "pelto/design/DsLayoutChanger.h"
#include "pelto/design/DsLayoutHelper.h"
#include "pelto/design/DsLayoutProperty.h"
#include "pelto/design/DsLogger.h"
#include "pelto/ui/ProgressBar.h"
#include "pelto/ui/Template.h"
#include "pelto/ui/TextController.h"
#include "platform/frame/Engine.h"
#include "platform/scene/Camera.h"
#include "platform/scene/Canvas.h"
#include "platform/ui/CanvasGroup.h"

namespace Pelto {

namespace {

// A page of 600 × 1080 that tests put things on.
struct ScreenTest : testing::Test {
  Engine Running;
  DesignSystemManager Design{ASSETS "/design"};
  // Refers into the engine's tree, so Running has to be declared first.
  Node& Canvas = Running.Tree.Root().AddChild("Canvas");

  ScreenTest() {
    Running.Tree.Root().AddChild("Camera").Add<Camera>();
    // The member Canvas hides the class of that name, hence the qualified Platform::Canvas.
    Canvas.Add<Platform::Canvas>();
    DsLogger::TakeUnknown();
  }
  // Taking the list also empties it. A test that expects unknown names compares and clears them
  // before it ends, and anything left over fails here.
  ~ScreenTest() override { EXPECT_EQ(DsLogger::TakeUnknown(), std::vector<std::string>()); }

  void Build(const std::function<void(Builder)>& page) {
    Canvas.BuildBelow([&] {
      auto ui = Builder(Canvas).Filling("Page");
      ui.Add<Column>(Column::Options{.ExpandWidth = true});
      page(ui);
    });
    // One frame runs after building, so the checks that follow see places that have been laid out.
    Running.Frame(0.016f);
  }

  static Vec2 Middle(const Component& part) { return part.Place().WorldArea().Center(); }
  void Press(const Component& part) {
    // Input wants screen points, while Middle gives world ones. Press and Release use the same
    // pointer number, so they belong to one touch.
    Running.Input.Press(1, PointerDevice::Touch, Camera::Main()->ToScreen(Middle(part)));
  }
  void Release(const Component& part) {
    Running.Input.Release(1, PointerDevice::Touch, Camera::Main()->ToScreen(Middle(part)));
  }
};

}

// Follows a button through press, release, change of preset and disabling. The label is found
// below the face, so its movement shows that what stands on the face sinks with it.
TEST_F(ScreenTest, AButtonSinksOntoItsLipWithAllThatStandsOnIt) {
  DsButton* button;
  int clicks = 0;
  Build([&](Builder ui) { button = &ui.Button("Primary", {.Text = "Play", .Icon = "play"}); });
  button->OnClick.Subscribe([&] { clicks++; });
  auto& box = *button->Face().Find<DsImageSolid>();
  auto& label = *button->Face().FindBelow<DsText>();
  // World units per canvas unit: 10 world units span the page's height of 1080. The lip of 6 thus
  // lowers the label by 6 × 10 / 1080, about 0.056.
  float up = Middle(label).Y, unit = 10.0f / 1080;

  EXPECT_EQ(button->Place().Size(), Vec2(600, 71));
  EXPECT_EQ(box.Style().Lip.Height, 6);
  EXPECT_EQ(label.Style().Color, DsColorComponent("on-brand").GetColor());

  Press(*button);
  // No frame runs between the press and this check, so the lip must be gone as soon as the press
  // is handled.
  EXPECT_EQ(box.Style().Lip.Height, 0);
  EXPECT_NEAR(up - Middle(label).Y, 6 * unit, 1e-4f);
  Release(*button);
  EXPECT_NEAR(up, Middle(label).Y, 1e-4f);
  EXPECT_EQ(clicks, 1);

  button->ChangeTo("Ghost");
  EXPECT_EQ(label.Style().Color, DsColorComponent("ink").GetColor());
  // An unknown preset name is recorded and the button stays with "Ghost". The record is taken out
  // below, or the destructor would fail the test.
  button->ChangeTo("Gost");
  EXPECT_EQ(button->TransitionConfigList()[button->SelectedPresetIndex()].PresetName, "Ghost");
  EXPECT_EQ(DsLogger::TakeUnknown(), std::vector<std::string>{"button preset \"Gost\""});

  button->SetInteractable(false);
  // The dimming is read from the CanvasGroup on the face, which fades the face as a whole.
  EXPECT_LT(button->Face().Find<CanvasGroup>()->Alpha(), 1);
}

// Texts and icons without a colour of their own take the face's "on-brand", the "tiny" text faded
// to 0.75. A colour given at building wins over that, and the coin icon stays at white paint
// instead of taking the face's tint.
TEST_F(ScreenTest, WhatHasAColourOfItsOwnKeepsItOnAButton) {
  DsText *plain, *soft, *own;
  DsImage *tinted, *colourful;
  Build([&](Builder ui) {
    auto face = ui.Pressable("Day");
    plain = &face.Text("heading", "26");
    soft = &face.Text("tiny", "S");
    own = &face.Text("tiny", "new", {.Color = "bad"});
    tinted = &face.Icon("check", 20);
    colourful = &face.Icon("coin", 20);
    face.Control().SetSelected(true);
  });
  auto white = DsColorComponent("on-brand").GetColor();
  EXPECT_EQ(plain->Style().Color, white);
  EXPECT_EQ(soft->Style().Color, white.Faded(0.75f));
  EXPECT_EQ(own->Style().Color, DsColorComponent("bad").GetColor());
  EXPECT_EQ(tinted->Style().Paint[0], white);
  EXPECT_EQ(colourful->Style().Paint[0], Color::White);
}

TEST_F(ScreenTest, ASwitchShowsItsSide) {
  DsToggle* toggle;
  // The knob is the face's first child. Its place is noted while the switch is off, to be compared
  // after one press and release.
  Build([&](Builder ui) { toggle = &ui.Switch(); });
  auto& knob = *toggle->Face().Children().front();
  float off = knob.Place.Position().X;

  Press(*toggle);
  Release(*toggle);
  EXPECT_TRUE(toggle->IsOn());
  EXPECT_GT(knob.Place.Position().X, off);
  EXPECT_EQ(toggle->Face().Find<DsImageSolid>()->Design().Solid.SelectedId(), "switch-on");
}

// Records three layouts of a tile, one of which also switches a nested changer, and then moves
// between them by name and by index. Each layout starts from the state as built and not from the
// layout before it: "Normal" hides the mark, yet "Wrong" and "Right" show it without saying so.
TEST_F(ScreenTest, LayoutsChangeWhatTheyWereRecordedWith) {
  DsLayoutChanger *tile, *inner;
  DsImageSolid* box;
  DsText* letter;
  Node* mark;
  Build([&](Builder ui) {
    auto root = ui.Child("Tile", {.Width = 64, .Height = 64}).Boxed("tile");
    box = root.Here.Find<DsImageSolid>();
    letter = &root.Letter("letter", "A");
    mark = &root.Pinned("Mark", Anchors::At(1, 1), {10, 10}).Here;
    auto part = root.Child("Part");
    auto& dot = part.Icon("check", 10);
    inner = &part.Add<DsLayoutChanger>();
    // The inner changer is recorded first, since "Right" of the outer one calls ChangeTo on it
    // while being recorded. The first layout listed, "Off", is the one in force afterwards.
    inner->Record({{"Off", [&] { dot.Owner().SetActive(false); }}, {"On", [] {}}});

    tile = &root.Add<DsLayoutChanger>();
    tile->Record({{"Normal", [&] { mark->SetActive(false); }},
                  {"Right",
                   [&] {
                     letter->SetColor("ok");
                     inner->ChangeTo("On");
                   }},
                  {"Wrong", [&] {
                     box->SetSolidPreset("tile-selected");
                     mark->Place.SetSize({20, 20});
                   }}});
  });
  // Sums up the state in one line: layout, solid, letter colour, width of the mark or 0 when
  // hidden, and inner layout.
  auto looks = [&] {
    return fmt::format("{} {} {} {} {}", tile->GetCurrentLayoutName(), box->Design().Solid.SelectedId(),
                       letter->Design().Color().SelectedId(), mark->IsSetActive() ? mark->Place.Size().X : 0,
                       inner->GetCurrentLayoutName());
  };
  EXPECT_EQ(looks(), "Normal tile ink 0 Off");
  tile->ChangeTo("Wrong");
  EXPECT_EQ(looks(), "Wrong tile-selected ink 20 Off");
  // No layout touches the text, so "B" must survive the change that follows.
  letter->SetText("B");
  // Indices count from 0 in the order of recording, so 1 is "Right". The box goes back to "tile"
  // and the mark to 10, undoing what "Wrong" had set.
  tile->ChangeTo(1);
  EXPECT_EQ(looks(), "Right tile ok 10 On");
  EXPECT_EQ(letter->Text(), "B");

  // An unknown layout still becomes the current name, but the parts stay as "Right" left them. The
  // record names the node's path, so the changer can be found.
  tile->ChangeTo("Left");
  EXPECT_EQ(looks(), "Left tile ok 10 On");
  EXPECT_EQ(DsLogger::TakeUnknown(), std::vector<std::string>{"layout \"(Canvas) => Page/Tile: Left\""});

  auto wrong = tile->GetConfigParameterByLayoutName("Wrong");
  ASSERT_TRUE(wrong);
  // The layouts list the same number of objects, even though each callback touches different ones.
  EXPECT_EQ(wrong->ObjectParameterList.size(),
            tile->GetConfigParameterByLayoutName("Right")->ObjectParameterList.size());
  // An entry holds parameters for what its object has: the first is the box, so it has a solid and
  // no text.
  EXPECT_EQ(wrong->ObjectParameterList[0].Find<DsLayoutParamDsSolid>()->Design.Solid.SelectedId(), "tile-selected");
  EXPECT_FALSE(wrong->ObjectParameterList[0].Find<DsLayoutParamDsText>());

  // A recorded object may be gone by the time a layout is applied. It is passed over and the
  // others still change.
  letter->Owner().Destroy();
  tile->ChangeTo("Normal");
  EXPECT_FALSE(mark->IsSetActive());
}

TEST_F(ScreenTest, ALayoutAppliesAllThatItNamesAlsoWhereThatIsAsBuilt) {
  DsLayoutChanger *card, *inner;
  DsText* title;
  Node* dot;
  Build([&](Builder ui) {
    auto root = ui.Child("Card");
    title = &root.Letter("letter", "A");
    auto part = root.Child("Part");
    dot = &part.Child("Dot").Here;
    inner = &part.Add<DsLayoutChanger>();
    inner->Record({{"On", [] {}}, {"Off", [&] { dot->SetActive(false); }}});
    card = &root.Add<DsLayoutChanger>();
    // These calls set what already holds, so comparing before and after would find no difference.
    // The changer must record them because they were called, or "Default" could not undo later
    // changes.
    auto asBuilt = [&] {
      title->Owner().SetActive(true);
      title->Place().SetScale(1);
      inner->ChangeTo("On");
    };
    card->Record({{"Default", asBuilt}});
  });
  // Changes the parts behind the card's back, so that "Default" has something to restore.
  title->Owner().SetActive(false);
  title->Place().SetScale(2);
  inner->ChangeTo("Off");
  card->ChangeTo("Default");
  EXPECT_TRUE(title->Owner().IsActive());
  EXPECT_EQ(title->Place().Scale(), Vec2(1, 1));
  EXPECT_EQ(inner->GetCurrentLayoutName(), "On");

  // The inner changer already stands at "On", but its dot was hidden directly. "Default" must
  // apply "On" again and not skip it because the name is the same.
  dot->SetActive(false);
  card->ChangeTo("Default");
  EXPECT_TRUE(dot->IsActive());
}

// The button fills the page's width, so its area shows where the page lies: 600 pixels wide in a
// window of 1600, with (1600 - 600) / 2 = 500 free on the left.
TEST_F(ScreenTest, AWideWindowShowsAColumnInItsMiddle) {
  DsButton* button;
  Build([&](Builder ui) { button = &ui.Button("Primary", "Play"); });
  Running.Resize({1600, 800});
  Running.Frame(0.016f);
  // Takes the button's own area to the world and from there through the camera's view to pixels.
  Rect pixels = Around(Camera::Main()->View() * button->Place().ToWorld() * button->Place().Area());
  EXPECT_NEAR(pixels.X, 500, 0.5f);
  EXPECT_NEAR(pixels.Width, 600, 0.5f);
}

// A changer sets only values in which its layouts differ, down to single coordinates. "Wide"
// changes the width from 64 to 128 but keeps the height of 64, so a height set from outside is
// left alone, as are position and scale.
TEST_F(ScreenTest, LayoutsLeaveAloneWhatNoneOfThemChanges) {
  DsLayoutChanger* tile;
  DsText *letter, *note;
  Build([&](Builder ui) {
    auto root = ui.Pinned("Tile", {}, {64, 64}).Boxed("tile");
    letter = &root.Letter("letter", "A");
    note = &root.Filling("Corner").Letter("letter", "1");
    tile = &root.Add<DsLayoutChanger>();
    tile->Record({{"Normal", [] {}}, {"Wide", [&] {
                                        root.Here.Place.SetSize({128, 64});
                                        letter->SetColor("ok");
                                        note->SetColor("ok");
                                      }}});
  });
  // The board has moved it meanwhile.
  tile->Place().SetAnchoredPosition({50, 20});
  tile->Place().SetSize({64, 40});
  tile->Place().SetScale(0.5f);
  tile->ChangeTo("Wide");
  EXPECT_EQ(tile->Place().AnchoredPosition(), Vec2(50, 20));
  // 128 comes from the layout, 40 from the call to SetSize above.
  EXPECT_EQ(tile->Place().Size(), Vec2(128, 40));
  EXPECT_EQ(tile->Place().Scale(), Vec2(0.5f, 0.5f));

  // IgnoreSelf keeps the tile's own size at 128, while its letter still returns to "ink".
  tile->Owner().Add<DsLayoutIgnore>().IgnoreSelf = true;
  // The note's parent is "Corner". IgnoreChildren there shields the note, which therefore stays
  // "ok".
  note->Owner().Parent()->Add<DsLayoutIgnore>().IgnoreChildren = true;
  tile->ChangeTo("Normal");
  EXPECT_EQ(tile->Place().Size(), Vec2(128, 40));
  EXPECT_EQ(letter->Design().Color().SelectedId(), "ink");
  EXPECT_EQ(note->Design().Color().SelectedId(), "ok");
  // The tile and the note are now ignored, so the letter is the one object left in the list.
  EXPECT_EQ(tile->GetConfigParameterByLayoutName("Wide")->ObjectParameterList.size(), 1);
}

// A helper's preset names a layout for each changer and a preset for each button, and one call
// switches them together. Preset 0 is "None", so those in PresetsList count from 1.
TEST_F(ScreenTest, AHelperLeadsLayoutsAndButtonsTogether) {
  DsLayoutHelper* colors;
  DsLayoutChanger *state, *ground;
  DsButton* button;
  DsText* label;
  Build([&](Builder ui) {
    auto key = ui.Child("Key", {.Width = 60, .Height = 60}).Boxed("tile");
    label = &key.Letter("letter", "A");
    // Two on one node know nothing of each other.
    state = &key.Add<DsLayoutChanger>();
    state->Record({{"Normal", [] {}}, {"Pressed", [&] { label->Owner().Place.SetScale(0.9f); }}});
    ground = &key.Add<DsLayoutChanger>();
    ground->Record({{"Plain", [] {}}, {"Right", [&] { label->SetColor("ok"); }}});
    button = &ui.Button("Primary", "Go on");

    // The helper holds the changer and the button that it leads, but not state, which can change
    // freely beside it.
    colors = &key.Add<DsLayoutHelper>();
    colors->PresetsList = {{"New", {{*ground, "Plain"}, {*button, "Disabled"}}},
                           {"Right", {{*ground, "Right"}, {*button, "Primary"}}}};
  });
  auto looks = [&] {
    auto& preset = button->TransitionConfigList()[size_t(button->SelectedPresetIndex())];
    return fmt::format("{} {} {}", colors->SelectedPresetIndex(), ground->GetCurrentLayoutName(), preset.PresetName);
  };
  colors->ChangeTo("New");
  EXPECT_EQ(looks(), "1 Plain Disabled");
  state->ChangeTo("Pressed");
  colors->ChangeTo(2);
  EXPECT_EQ(looks(), "2 Right Primary");
  EXPECT_EQ(label->Design().Color().SelectedId(), "ok");
  // The scale set by state survives, because ground's layouts differ only in colour.
  EXPECT_EQ(label->Place().Scale().X, 0.9f);

  // An index past the end changes nothing and leaves no record, while an unknown name is recorded.
  // Both keep the preset in force.
  colors->ChangeTo(3);
  colors->ChangeTo("Wrong");
  EXPECT_EQ(DsLogger::TakeUnknown(), std::vector<std::string>{"layout preset \"(Canvas) => Page/Key: Wrong\""});
  EXPECT_EQ(looks(), "2 Right Primary");
  // Choosing "None" moves the index to 0 but leaves the parts as the last preset set them.
  colors->ChangeTo(0);
  EXPECT_EQ(looks(), "0 Right Primary");
  EXPECT_EQ(colors->GetPresetsList(), (std::vector<std::string>{"None", "New", "Right"}));

  // A destroyed button does not keep the rest of the preset from being applied.
  button->Owner().Destroy();
  colors->ChangeTo("New");
  EXPECT_EQ(ground->GetCurrentLayoutName(), "Plain");
}

// A button's preset can carry actions on parts outside it, each tied to its target. They run when
// the preset is applied.
TEST_F(ScreenTest, AButtonCanChangeWhatStandsElsewhere) {
  DsButton* button;
  DsText* count;
  Build([&](Builder ui) {
    count = &ui.Text("strong", "12 followers");
    button = &ui.Button("Primary", "Follow");
    using enum SelectionState;
    // The first preset takes effect as soon as the list is set, so the count is already "ink"
    // before any call to ChangeTo.
    button->SetTransitionConfigList(
        {{"Follow", {{Normal, "primary", "on-brand", "", {{*count, [](DsText& it) { it.SetColor("ink"); }}}}}},
         {"Unfollow", {{Normal, "ghost", "ink", "", {{*count, [](DsText& it) { it.SetColor("brand"); }}}}}}});
  });
  EXPECT_EQ(count->Design().Color().SelectedId(), "ink");
  button->ChangeTo("Unfollow");
  EXPECT_EQ(count->Design().Color().SelectedId(), "brand");
  EXPECT_EQ(button->Face().Find<DsImageSolid>()->Design().Solid.SelectedId(), "ghost");
  // The action's target is gone, so the action is left out, but the button's own solid still
  // changes to "primary".
  count->Owner().Destroy();
  button->ChangeTo("Follow");
  EXPECT_EQ(button->Face().Find<DsImageSolid>()->Design().Solid.SelectedId(), "primary");
}

// Copies a saved node's place and layout settings to another node. With true the target keeps its
// own place and takes only the layout's settings, with false it takes both.
TEST_F(ScreenTest, APlaceCanBeGivenToAnother) {
  Node *first, *second;
  Build([&](Builder ui) {
    first = &ui.Pinned("First", Anchors::At(1, 0), {50, 60}, {7, 8}).Here;
    first->Add<Row>(Row::Options{.Spacing = 5});
    second = &ui.Pinned("Second", {}, {10, 10}).Here;
    second->Add<Column>();
  });
  DsLayoutProperty property;
  property.SaveObjectProperty(*first, "first");
  property.SetObjectProperty(*second, true);
  EXPECT_EQ(second->Place.Size(), Vec2(10, 10));
  // A Row's spacing reaches a Column, since both are found as LinearLayout.
  EXPECT_EQ(second->Find<LinearLayout>()->Get().Spacing, 5);
  property.SetObjectProperty(*second, false);
  EXPECT_EQ(second->Place.WorldArea(), first->Place.WorldArea());

  // Whether the layout is enabled is saved too. The node is saved again because the property holds
  // what was true at the time of saving.
  first->Find<Row>()->SetEnabled(false);
  property.SaveObjectProperty(*first, "first");
  property.SetObjectProperty(*second, false);
  EXPECT_FALSE(second->Find<LinearLayout>()->IsEnabled());
}

// Two members with Grow 1 share what the spacing leaves: (600 - 20) / 2 = 290 each, however long
// their texts. The pinned badge takes no share and adds no gap.
TEST_F(ScreenTest, MembersOfARowShareItAndBadgesDont) {
  DsButton *wide, *narrow;
  ProgressBar* bar;
  Build([&](Builder ui) {
    auto row = ui.Row({.Spacing = 20});
    wide = &row.Button("Primary", {.Text = "A rather long text", .Icon = "play", .Grow = 1});
    narrow = &row.Button("Ghost", {.Text = "No", .Grow = 1});
    row.Pinned("Badge", Anchors::At(1, 1), {30, 30});
    bar = &ui.Progress("xp", 0.25f, {.Height = 10});
  });
  EXPECT_EQ(wide->Place().Size(), Vec2(290, 71));
  EXPECT_EQ(narrow->Place().Size(), Vec2(290, 71));
  // The bar's first child is its filled part: 0.25 of 600 is 150.
  EXPECT_EQ(bar->Owner().Children()[0]->Place.Size(), Vec2(150, 10));
}

// Several items may bear one name. First returns the earliest match, List returns all of them, and
// Single throws when there is more than one.
TEST_F(ScreenTest, TargetsAreFoundByName) {
  auto& first = Canvas.AddChild("Wallet").Add<BagItem>("coins");
  auto& second = Canvas.AddChild("Header").Add<BagItem>("coins");
  Canvas.AddChild("Star").Add<BagItem>("xp");
  std::string heard;
  first.OnFocus.Subscribe([&] { heard += "focus"; });

  EXPECT_EQ(&Bag::First("coins"), &first);
  EXPECT_EQ(Bag::List("coins").size(), 2);
  EXPECT_THROW(Bag::Single("coins"), std::logic_error);
  first.CallEvent(BagItem::EventType::OnFocus);
  EXPECT_EQ(heard, "focus");

  // An inactive item is passed over when Active is asked for, but it still counts when no status
  // is given, as Single shows below.
  first.Owner().SetActive(false);
  EXPECT_EQ(&Bag::First("coins", BagItem::Status::Active), &second);
  second.Owner().Destroy();
  EXPECT_EQ(&Bag::Single("coins"), &first);
  EXPECT_THROW(Bag::First("coins", BagItem::Status::Active), std::out_of_range);
  EXPECT_FALSE(Bag::BagItemExists("gems"));
}

TEST_F(ScreenTest, ARowScrollsSidewaysInsideAColumn) {
  Ref<Node> column, row;
  Build([&](Builder ui) {
    auto page = ui.Scrolling({.Grow = 1});
    auto cards = page.ScrollingRow();
    for (int i = 0; i < 5; i++) cards.Child("Card", {.Width = 300, .Height = 400});
    page.Child("Rest", {.Height = 2000});
    column = page.Here;
    row = cards.Here;
  });
  // Five cards of 300 make 1500, wider than the page of 600, so there is something to scroll.
  EXPECT_EQ(row->Place.Size(), Vec2(1500, 400));

  // Both drags begin at the same point on the row. The direction alone then decides whether the
  // row or the column around it takes the drag.
  auto drag = [&](Vec2 way) {
    Vec2 from{400, 800};
    Running.Input.Press(1, PointerDevice::Touch, from);
    Running.Input.Move(1, PointerDevice::Touch, from + way);
    // Lifts the finger at twice the distance, yet the checks expect just the distance of the move.
    Running.Input.Release(1, PointerDevice::Touch, from + way * 2);
  };
  drag({-100, 20});
  EXPECT_NEAR(row->Place.AnchoredPosition().X, -100, 0.1f);
  EXPECT_NEAR(column->Place.AnchoredPosition().Y, 0, 0.1f);
  // Mostly upright, so the column moves by 100 and the row keeps its -100.
  drag({-20, 100});
  EXPECT_NEAR(row->Place.AnchoredPosition().X, -100, 0.1f);
  EXPECT_NEAR(column->Place.AnchoredPosition().Y, 100, 0.1f);

  Builder(*row).Child("Tall", {.Width = 300, .Height = 500});
  // Lays out at once instead of waiting for a frame: 1500 + 300 = 1800 wide, and as high as the
  // tallest member.
  LayoutNow();
  EXPECT_EQ(row->Place.Size(), Vec2(1800, 500));
}

// Markup in a player's text is shown and not obeyed: the tags count as characters, 3 + 3 + 4 = 10.
TEST_F(ScreenTest, APlayersTextIsShownAsItStands) {
  TextController* name = nullptr;
  Build([&](Builder ui) { name = &ui.PlayerText("plain"); });
  name->SetColor("brand");
  name->SetText("<b>Ann</b>");
  EXPECT_EQ(name->Lines().Characters().size(), 10u);
}

}
