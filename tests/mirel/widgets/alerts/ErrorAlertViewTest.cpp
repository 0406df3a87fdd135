/*
 * Builds the error alert from its template on a bare engine with a camera and a canvas, then
 * checks its buttons and the order of its tasks. Setup turns a Content into visible buttons and a
 * sorting order; Tap goes through the real input, so a button has to be where the camera sees it.
 * Frames moves the time on, on which the alert's guard against early taps depends.
 */
#include "mirel/widgets/alerts/ErrorAlertView.h"

#include "pelto/design/DesignSystemManager.h"
#include "pelto/design/DsButton.h"
#include "platform/frame/Engine.h"
#include "platform/scene/Camera.h"
#include "platform/scene/Canvas.h"

namespace Mirel::Alerts {

namespace {

class ErrorAlertViewTest : public testing::Test {
protected:
  ErrorAlertViewTest() {
    Running.Scenes.Persistent().AddChild("Camera").Add<Camera>();
    Canvas.Add<Platform::Canvas>();
    // The template needs the canvas component above it, so the view is built here and not with the
    // members.
    View = ErrorAlertViewTemplate.Under(Canvas);
  }
  void Frames(int count) {
    while (count-- > 0) Running.Frame(0.05f);
  }
  void Tap(const Ref<DsButton>& button) {
    // Input works in screen points, so the middle of the button is converted by the camera.
    Vec2 at = Camera::Main()->ToScreen(button->Place().WorldArea().Center());
    Running.Input.Press(1, PointerDevice::Touch, at);
    Running.Input.Release(1, PointerDevice::Touch, at);
  }

  // Everything below lives in the engine, so it is declared first and destroyed last.
  Engine Running;
  DesignSystemManager Design{ASSETS "/design"};
  Node& Canvas = Running.Scenes.Persistent().AddChild("Canvas");
  Ref<ErrorAlertView> View;
};

}

TEST_F(ErrorAlertViewTest, ShowsTheButtonsThatHelp) {
  using enum ErrorModalType;
  auto nothing = [] {};
  struct {
    ErrorAlertView::Content Content;
    bool Primary, ContactUs, Close;
  } cases[] = {
      {{.Type = Server, .PrimaryButtonText = "Retry", .PrimaryAction = nothing}, true, true, false},
      {{.Type = ClientInternet, .PrimaryButtonText = "Retry", .PrimaryAction = nothing, .CanBeClosed = true},
       true,
       false,
       true},
      {{.Type = Fatal}, false, true, false},
      {{.Type = UnderMaintenance, .Priority = 31, .PrimaryButtonText = "OK", .PrimaryAction = nothing},
       true,
       true,
       false},
  };
  // The primary button needs an action, as Fatal shows by lacking both. Contact is left out only
  // for the player's own connection, and closing is offered only where the content allows it.
  for (auto& [content, primary, contactUs, close] : cases) {
    View->Setup(content);
    EXPECT_EQ(View->Parts.PrimaryButton->Owner().IsSetActive(), primary) << int(content.Type);
    EXPECT_EQ(View->Parts.ContactUs->Owner().IsSetActive(), contactUs) << int(content.Type);
    EXPECT_EQ(View->Parts.Close->Owner().IsSetActive(), close) << int(content.Type);
    // The priority becomes the canvas's sorting order, which decides what lies on top of what.
    EXPECT_EQ(Canvas.Find<Platform::Canvas>()->SortingOrder(), content.Priority);
    // Each case gets a new view, so no button state is left over from the last one.
    View->Owner().Destroy();
    View = ErrorAlertViewTemplate.Under(Canvas);
  }
}

TEST_F(ErrorAlertViewTest, ClosesBeforeItTriesAgain) {
  std::string done;
  // Holds the closing open until the test completes it, which makes the gap between the two tasks
  // visible.
  Completion<> closed;
  auto close = [&]() -> Task<> {
    done += "close ";
    co_await closed.Wait();
  };
  auto retry = [&]() -> Task<> {
    done += "retry ";
    co_return;
  };
  View->Setup({.PrimaryButtonText = "Retry", .PrimaryTask = retry, .CloseTask = close});
  // One frame is 0.05 seconds, too soon for a tap to count; six more bring it to 0.35.
  Frames(1);
  Tap(View->Parts.PrimaryButton);
  EXPECT_EQ(done, "");  // a tap that was meant for what was there before
  Frames(6);
  Tap(View->Parts.PrimaryButton);
  // The tap has only begun the closing. The retry waits for its end and then starts straight away,
  // without another frame.
  EXPECT_EQ(done, "close ");
  closed.Complete();
  EXPECT_EQ(done, "close retry ");
}

}
