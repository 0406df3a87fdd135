/*
 * Checks how a style from a table turns the parts of a modal on or off and divides the height
 * between title and buttons. The fixture builds a view of bare areas, SetStyle applies one entry
 * of Styles to it, and Room measures where an area ended up. One view serves all the cases in
 * turn, so each style must also undo what the one before it set.
 */
#include "mirel/widgets/dialogs/ModalProperties.h"

#include "tests/mirel/widgets/WidgetStage.h"

namespace Mirel::Dialogs {

namespace {

// 60 units for the title and 50 for the buttons.
struct ModalStyles : WidgetStage {
  ModalStyles() {
    for (auto* area :
         {&View.CloseButton, &View.MessageContainer, &View.WarningContainer, &View.WarningIconContainer,
          &View.CustomContentContainer, &View.CallToActionButtonView, &View.CancelButtonView, &View.ConfirmButtonView})
      *area = View.Owner().AddChild("Area");
    View.CustomContentObject = View.CustomContentContainer->AddChild("Content");
    View.TitleContainer = AtEdge(1, 60);
    View.ButtonsContainer = AtEdge(0, 50);
  }
  // Anchors and pivot share the same y, so the area sticks to that edge and grows inwards: 1 hangs
  // it from the top, 0 stands it on the foot.
  Node& AtEdge(float y, float height) {
    auto& area = View.Owner().AddChild("Area");
    area.Place.SetAnchors({{0, y}, {1, y}});
    area.Place.SetPivot({0.5f, y});
    area.Place.SetSizeDelta({0, height});
    return area;
  }
  // Where the area begins and ends, from the foot of the dialog.
  std::pair<float, float> Room(Node& area) {
    Rect in = area.Place.AreaIn(View.Place());
    float foot = View.Place().Area().Y;
    return {in.Y - foot, in.Max().Y - foot};
  }

  // Set up before the constructor body runs, which fills its fields.
  ModalView& View = Page.Pinned("Dialog", {}, {}).Add<ModalView>();
};

using enum ModalStyleType;
const ModalProperties Styles{{
    {.StyleType = Alert, .ButtonConfiguration = ModalButtonStyle::OneButton, .Size = {300, 420}},
    {.StyleType = Warning, .EnableWarning = true, .EnableCustomContent = false, .Size = {300, 420}},
    {.StyleType = BigText, .EnableTitle = false, .EnableCustomContent = false, .Size = {300, 420}},
    {.StyleType = ItemSelection, .EnableMessage = false, .Size = {300, 420}},
    {.StyleType = TutorialModal, .EnableMessage = false, .EnableCustomContent = false},
}};

}

// The dialog is 420 high. ItemSelection gets 60 to 350: the 50 of the buttons plus 10, and 420
// less the 60 of the title and another 10. BigText has no title and reaches up to 420. Alert and
// Warning split their room, with 14 units between the two areas.
TEST_F(ModalStyles, ShareTheRoomBetweenTitleAndButtons) {
  struct {
    ModalStyleType Type;
    Ref<Node> Main, Second;
    std::pair<float, float> MainRoom, SecondRoom;
  } cases[] = {
      {Alert, View.MessageContainer, View.CustomContentContainer, {212, 350}, {65, 198}},
      {Warning, View.MessageContainer, View.WarningContainer, {212, 350}, {80, 198}},
      {BigText, View.MessageContainer, {}, {60, 420}, {}},
      {ItemSelection, View.CustomContentContainer, {}, {60, 350}, {}},
  };
  for (auto& [type, main, second, mainRoom, secondRoom] : cases) {
    Styles.SetStyle(type, View);
    EXPECT_EQ(View.Place().Size(), (Vec2{300, 420}));
    EXPECT_TRUE(main->IsSetActive());
    EXPECT_EQ(Room(*main), mainRoom) << int(type);
    if (second) EXPECT_EQ(Room(*second), secondRoom) << int(type);
  }
  // The view still has ItemSelection, the last case. The message was on in the cases before it, so
  // this shows that it is switched off again.
  EXPECT_FALSE(View.MessageContainer->IsSetActive());
  EXPECT_TRUE(View.CallToActionButtonView->IsSetActive());
  EXPECT_FALSE(View.CancelButtonView->IsSetActive());
}

TEST_F(ModalStyles, NeedSomethingToSay) {
  // This style has neither a message nor custom content, which SetStyle refuses.
  EXPECT_THROW(Styles.SetStyle(TutorialModal, View), std::logic_error);
  EXPECT_NO_THROW(Styles.SetStyle(Error, View)) << "there is no such style";
}

}
