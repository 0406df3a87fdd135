/*
 * Checks that TooltipManager keeps one tooltip at a time, which goes when another is shown
 * elsewhere or when its hiding after a press has ended.
 */
#include "pelto/tooltip/TooltipManager.h"

#include "tests/pelto/scene/TestStage.h"

namespace Pelto {

namespace {

class Tip : public BaseTooltipController {
public:
  Completion<> Hiding;

protected:
  Task<> InternalHide() override { return Hiding.Wait(); }
};
class Unknown : public Tip {};

class TooltipManagerTest : public testing::Test, public TestStage {
protected:
  TooltipManagerTest() {
    Tips.RegisterTooltipControllerTemplate(
        Template<Tip>([](Builder& ui) -> Tip& { return ui.Child("Tip").Add<Tip>(); }));
  }
  void Press() {
    Running.Input.Press(1, PointerDevice::Touch, {5, 5});
    Running.Input.Release(1, PointerDevice::Touch, {5, 5});
  }

  Node& Here = Running.Scenes.Persistent().AddChild("Here");
  Node& There = Running.Scenes.Persistent().AddChild("There");
  TooltipManager& Tips = Running.Scenes.Persistent().Add<TooltipManager>();
};

}

TEST_F(TooltipManagerTest, ShowsOneAtATime) {
  Press();
  Ref first = Tips.Create<Tip>(Here);
  first->Show().Detach();
  // This node already has its tooltip, so there is no second one.
  EXPECT_EQ(Tips.Create<Tip>(Here), nullptr);
  EXPECT_TRUE(first);
  Ref second = Tips.Create<Tip>(There);
  second->Show().Detach();
  // Its Hiding was never completed: a tooltip that is replaced isn't waited for.
  EXPECT_FALSE(first);

  Press();
  EXPECT_TRUE(second);  // takes its time
  // The copy stands for the same completion and outlives the tooltip, which is gone once Complete
  // returns.
  auto hidden = second->Hiding;
  hidden.Complete();
  EXPECT_FALSE(second);
  EXPECT_THROW(Tips.Create<Unknown>(Here), std::invalid_argument);
}

}
