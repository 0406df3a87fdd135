/*
 * Puts invisible shields over a canvas, or over one spot of it, which catch presses and then
 * destroy their own nodes. Both functions count from the same 0.3 seconds, one from the opening
 * and the other from the latest press.
 */
#include "pelto/ui/EarlyPresses.h"

#include "pelto/ui/Builder.h"
#include "pelto/ui/RaycastTarget.h"
#include "platform/frame/Engine.h"
#include "platform/frame/Wait.h"
#include "platform/ui/CanvasGroup.h"
#include "platform/ui/ScrollView.h"

namespace Pelto {

namespace {

constexpr double SecondsToNotice = 0.3;

class Shield : public RaycastTarget {
public:
  explicit Shield(double seconds) : seconds_(seconds) {}

protected:
  void Started() override { Run(Vanish()); }

private:
  Task<> Vanish() {
    co_await Seconds(seconds_);
    Owner().Destroy();
  }

  double seconds_;
};

}

void CatchEarlyPresses(Node& canvas) { Builder(canvas).Filling("EarlyPresses").Add<Shield>(SecondsToNotice); }

void LetPressesThrough(Node& canvas) {
  for (auto& layer : canvas.Children()) layer->Add<CanvasGroup>().BlocksPointer = false;

  auto& engine = Engine::Current();
  auto& press = engine.Input.LastPress();
  // For a press at 10.0 and a call at 10.1, 0.2 seconds are left. For an older press the result is
  // 0 or less and no shield is needed.
  double left = press.PressTime + SecondsToNotice - engine.Time.RealTime();
  Vec2 place = PointIn(canvas, press) - canvas.Place.Area().Center();
  // Added after the loop above, so this node isn't one of the layers that let presses through.
  if (left > 0) Builder(canvas).Pinned("DoublePress", {}, {60, 60}, place).Add<Shield>(left);
}

}
