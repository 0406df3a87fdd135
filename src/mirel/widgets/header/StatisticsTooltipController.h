#pragma once
#include "mirel/widgets/controls/ButtonController.h"
#include "pelto/ui/Template.h"
#include "platform/motion/Motion.h"

namespace Platform {
class CanvasGroup;
}

namespace Mirel {

// Greets the player of a daily puzzle with the share of those who solved it. It goes after three seconds, or at a tap.
class StatisticsTooltipController : public Component {
public:
  void Show(double winRate, Action hideCallback);  // 0 to 100; the callback runs when it has gone by itself or by a tap
  void Hide(Action callback = {});                 // runs this callback in place of that one

  struct {
    Ref<Button> ClickArea;
    Ref<CanvasGroup> All, BarGroup;
    Ref<TextController> Text;
    Ref<ProgressBar> Bar;
  } Parts;

protected:
  void Created() override;

private:
  Action hideCallback_;
  Motion fade_, timeout_;
};

// Fills the screen, and so belongs after everything that it should lie on.
extern const Template<StatisticsTooltipController> StatisticsTooltipTemplate;

}
