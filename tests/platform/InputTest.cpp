/*
 * Sends presses, moves and keys into a running Engine and checks what reaches buttons,
 * PointerActions and KeyboardShortcuts. Input goes in through Running.Input, pointers with their
 * place on the screen, and the buttons add their names to Clicks. Actions and shortcuts write into
 * a local text instead, mostly a letter for each event, so that one string shows what came and in
 * which order. Between the steps the tests cover, lock, move or pause things.
 */
#include "platform/frame/Engine.h"
#include "platform/input/KeyboardShortcuts.h"
#include "platform/scene/Camera.h"
#include "platform/scene/Canvas.h"
#include "platform/ui/Box.h"
#include "platform/ui/Button.h"
#include "platform/ui/CanvasGroup.h"
#include "platform/ui/Mask.h"
#include "platform/ui/TextField.h"

namespace Platform {

// Two buttons on a sheet of 600 × 1080, the second over the right half of the first.
struct Pointers : testing::Test {
  Engine Running;
  Node& Root = Running.Tree.Root();
  Node& Sheet = Root.AddChild("Sheet");
  std::string Clicks;
  Button *First, *Second;

  Pointers() {
    Root.AddChild("Camera").Add<Camera>();
    Sheet.Add<Canvas>();
    First = &AddButton(Sheet, "a", 100);
    Second = &AddButton(Sheet, "b", 200);
  }
  // Counted from the lower left corner of the parent, x is the left edge of the button: 100 gives
  // one that goes from 100 to 300 with its middle at 200, and from 50 to 150 in height.
  Button& AddButton(Node& parent, std::string name, float x) {
    auto& node = parent.AddChild(name);
    node.Place.SetAnchors(Anchors::At(0, 0));
    node.Place.SetAnchoredPosition({x + 100, 100});
    node.Place.SetSize({200, 100});
    node.Add<Box>();
    auto& button = node.Add<Button>();
    button.OnClick.Subscribe([this, name] { Clicks += name; });
    return button;
  }
  Node& AddFilling(Node& parent) {
    auto& node = parent.AddChild("Filling");
    node.Place.Fill();
    return node;
  }
  // The dialog has a canvas above the Sheet and a Box that fills it, so it covers the Sheet for
  // pointers and keys.
  Node& OpenDialog() {
    auto& dialog = Root.AddChild("Dialog");
    dialog.Add<Canvas>(1);
    AddFilling(dialog).Add<Box>();
    return dialog;
  }
  void Tap(float x, float y) {
    Running.Input.Press(1, PointerDevice::Touch, {x, y});
    Running.Input.Release(1, PointerDevice::Touch, {x, y});
  }
};

TEST_F(Pointers, TheTopmostIsClicked) {
  Tap(150, 100);
  Tap(250, 100);
  Tap(50, 100);
  EXPECT_EQ(Clicks, "ab");

  Running.ScreenSize = {1200, 2160};  // the same places in a sharper window
  Canvas::FitAll();
  // Two pixels now make a unit, so 300, 200 is what 150, 100 was before.
  Tap(300, 200);
  Tap(500, 200);
  EXPECT_EQ(Clicks, "abab");

  First->Owner().MoveLast();
  // Both buttons lie here, and the first is now on top.
  Tap(500, 200);
  Second->SetInteractable(false);
  Tap(700, 200);
  EXPECT_EQ(Clicks, "ababa");
}

TEST_F(Pointers, AClickEndsWhereItBegan) {
  Running.Input.Press(1, PointerDevice::Mouse, {150, 100});
  EXPECT_EQ(First->State(), SelectionState::Pressed);
  Running.Input.Move(1, PointerDevice::Mouse, {20, 500});
  EXPECT_NE(First->State(), SelectionState::Pressed);
  Running.Input.Release(1, PointerDevice::Mouse, {20, 500});
  EXPECT_EQ(First->State(), SelectionState::Normal);
  EXPECT_EQ(Clicks, "");
}

TEST_F(Pointers, GroupsAndMasksKeepThePointerOut) {
  auto& group = Sheet.Add<CanvasGroup>();
  group.SetInteractable(false);
  EXPECT_EQ(First->State(), SelectionState::Disabled);
  Tap(150, 100);
  // A group that is switched off has no say over its buttons, although it is still set to not
  // interactable.
  group.SetEnabled(false);
  EXPECT_NE(First->State(), SelectionState::Disabled);
  group.SetEnabled(true);
  EXPECT_EQ(First->State(), SelectionState::Disabled);
  group.SetInteractable(true);
  EXPECT_NE(First->State(), SelectionState::Disabled);
  group.BlocksPointer = false;
  Tap(150, 100);
  group.BlocksPointer = true;
  EXPECT_EQ(Clicks, "");

  Second->Owner().Add<Mask>();
  // It goes from 250 to 450, but the mask ends with its parent at 400, so 380 hits it and 430
  // doesn't.
  AddButton(Second->Owner(), "c", 50);  // reaches beyond its parent on the right
  Tap(380, 140);
  Tap(430, 140);
  EXPECT_EQ(Clicks, "c");
}

TEST_F(Pointers, ActionsHearWhatLiesUnderSomethingElse) {
  std::string heard;
  PointerAction action;
  action.Started = [&](auto&) { heard += 's'; };
  action.Moved = [&](auto&) { heard += 'm'; };
  action.Performed = [&](auto&) { heard += 'p'; };
  // Released switches the action off, which is why the second tap below isn't heard.
  action.Released = [&](auto&) { heard += 'c', action.Disable(); };
  Tap(150, 100);
  EXPECT_EQ(heard, "");

  action.EnableEverywhere();
  Tap(150, 100);
  EXPECT_EQ(heard, "smpc");
  Tap(150, 100);
  EXPECT_EQ(heard, "smpc");
}

TEST_F(Pointers, TwoThumbsTapAtOnce) {
  std::string heard;
  PointerAction action;
  // Each finger has a press of its own, so the second doesn't end the first.
  action.Performed = [&](auto& pointer) { heard += std::to_string(pointer.Id); };
  action.EnableEverywhere();
  auto& input = Running.Input;
  input.Press(1, PointerDevice::Touch, {100, 100});
  input.Press(2, PointerDevice::Touch, {400, 100});
  input.Release(1, PointerDevice::Touch, {100, 100});
  input.Release(2, PointerDevice::Touch, {400, 100});
  EXPECT_EQ(heard, "12");
}

TEST_F(Pointers, APauseLetsGo) {
  Running.Input.Press(1, PointerDevice::Mouse, {150, 100});
  Running.SetPaused(true);
  // The pause takes the press away, so the release that follows has nothing to click.
  EXPECT_EQ(Running.Input.Pointers().at(0).Pressed, false);
  Running.Input.Release(1, PointerDevice::Mouse, {150, 100});
  EXPECT_EQ(Clicks, "");
}

TEST_F(Pointers, ANodeAtScaleZeroCatchesNothing) {
  for (Vec2 scale : {Vec2{0, 0}, Vec2{1, 0}}) {
    // Neither tap lies on b. If a button that is scaled flat caught points from everywhere, b
    // would turn up in Clicks.
    Second->Place().SetScale(scale);
    Tap(150, 100);
    Tap(500, 900);
  }
  EXPECT_EQ(Clicks, "aa");
}

TEST_F(Pointers, ABoardHearsWholePressesThatReachIt) {
  auto& board = AddFilling(Sheet);
  // The board goes behind the buttons, so they still take their presses.
  board.MoveFirst();
  AddFilling(board).Add<Box>();
  std::string heard;
  PointerAction action;
  action.Started = [&](auto&) { heard += 's'; };
  action.Moved = [&](auto&) { heard += 'm'; };
  action.Performed = [&](auto&) { heard += 'p'; };
  action.Released = [&](auto&) { heard += 'r'; };
  action.Aborted = [&](auto&) { heard += 'a'; };

  using Step = std::function<void()>;
  Step nothing = [] {}, cover = [&] { OpenDialog(); };
  // Closes the dialog that the case before has opened, so those two cases need to stay in this
  // order.
  Step uncover = [&] { Root.Children().back()->Destroy(); };
  Vec2 free{300, 600}, button{150, 100};
  struct {
    const char* Case;
    // Before runs ahead of the press, During while it is held.
    Step Before, During;
    Vec2 From, To;
    std::string Heard;
  } cases[] = {
      {"a tap", nothing, nothing, free, free, "smpr"},
      {"a drag onto a button", nothing, nothing, free, button, "smr"},
      {"a drag from a button", nothing, nothing, button, free, ""},
      {"a dialog opens", nothing, cover, free, free, "sa"},
      {"the dialog closes", nothing, uncover, free, free, ""},
      {"enabled too late", [&] { action.Disable(); }, [&] { action.Enable(board); }, free, free, ""},
      {"a pause", nothing, [&] { Running.SetPaused(true); }, free, free, "sa"},
  };
  action.Enable(board);
  // The pause of the last case isn't lifted, so a case added after it would run paused.
  for (auto& [name, before, during, from, to, expected] : cases) {
    before();
    Running.Input.Press(0, PointerDevice::Mouse, from);
    during();
    Running.Input.Release(0, PointerDevice::Mouse, to);
    EXPECT_EQ(std::exchange(heard, ""), expected) << name;
  }
}

// A held key doesn't type a letter again and again, and what still comes after a mistake isn't meant.
TEST_F(Pointers, OnePressOfAKeyIsOneTap) {
  auto& shortcuts = AddFilling(Sheet).Add<KeyboardShortcuts>();
  std::string heard;
  shortcuts.OnTyped.Subscribe([&](std::string_view text) { heard += text; });
  shortcuts.OnKey.Subscribe([&](const KeyPress& key) { heard += key.Which == Key::Left ? '<' : '!'; });
  auto& input = Running.Input;

  // Only Left may repeat while it is held; the letter and Enter count once.
  for (bool repeats : {false, true, true}) {
    input.Type("a", repeats);
    input.KeyDown({.Which = Key::Enter, .Repeats = repeats});
    input.KeyDown({.Which = Key::Left, .Repeats = repeats});
  }
  EXPECT_EQ(std::exchange(heard, ""), "a!<<<");

  // Typing is dropped until another key is pressed or some time has passed: after 0.4 seconds c is
  // still dropped, after 0.6 it is heard.
  auto typeAfterMistake = [&](auto&& meanwhile) {
    input.DropRestOfTyping();
    input.Type("b");
    meanwhile();
    input.Type("c");
    return std::exchange(heard, "");
  };
  EXPECT_EQ(typeAfterMistake([] {}), "");
  EXPECT_EQ(typeAfterMistake([&] { input.KeyDown({Key::Left}); }), "<c");
  auto pass = [&](int frames) {
    while (frames-- > 0) Running.Frame(0.1f);
  };
  EXPECT_EQ(typeAfterMistake([&] { pass(4); }), "");
  EXPECT_EQ(typeAfterMistake([&] { pass(6); }), "c");
}

TEST_F(Pointers, KeysGoOnlyWhereAFingerCould) {
  auto& keyboard = AddFilling(Sheet);
  auto& group = keyboard.Add<CanvasGroup>();
  auto& shortcuts = keyboard.Add<KeyboardShortcuts>();
  std::string heard;
  shortcuts.OnTyped.Subscribe([&](std::string_view text) { heard += text; });
  shortcuts.OnKey.Subscribe([&](const KeyPress&) { heard += '<'; });
  auto type = [&](const char* text) {
    Running.Input.Type(text);
    Running.Input.KeyDown({Key::Backspace});
    Running.Input.KeyUp(Key::Backspace);
    return std::exchange(heard, "");
  };
  EXPECT_EQ(type("é"), "é<");

  auto& dialog = OpenDialog();
  EXPECT_EQ(type("covered"), "");
  dialog.SetActive(false);
  group.SetInteractable(false);
  EXPECT_EQ(type("locked"), "");
  group.SetInteractable(true);
  // This is one height of the Sheet down, where no finger reaches it.
  keyboard.Place.SetAnchoredPosition({0, -1080});
  EXPECT_EQ(type("off the screen"), "");
  keyboard.Place.SetAnchoredPosition({});

  auto& box = AddFilling(Sheet);
  auto& field = box.Add<TextField>(box.Add<Label>(), nullptr, nullptr);
  field.Select();
  // The selected field takes the keys itself: abc and then Backspace leave ab.
  EXPECT_EQ(type("abc"), "");
  dialog.SetActive(true);
  // The dialog covers the field too, so its text stays as it was.
  type("covered");
  EXPECT_EQ(field.Text(), "ab");
}

}
