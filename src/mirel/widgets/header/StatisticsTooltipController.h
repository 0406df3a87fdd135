#pragma once
#include "mirel/widgets/controls/ButtonController.h"
#include "pelto/ui/Template.h"
#include "platform/motion/Motion.h"

namespace Platform {
class CanvasGroup;
class KeyboardShortcuts;
}

namespace Mirel {

// Shows how many percent of the players have solved a daily puzzle. It disappears after three seconds, a press or
// a key. What is typed reaches the screen below.
class StatisticsTooltipController : public Component {
public:
  // `winRate` is from 0 to 100. The callback runs when the tooltip has disappeared, unless Hide was called.
  void Show(double winRate, Action hideCallback);
  void Hide(Action callback = {});  // runs this callback instead of the one of Show

  struct {
    Ref<Button> ClickArea;
    Ref<KeyboardShortcuts> Keys;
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

// The tooltip must be added after everything that it should cover.
extern const Template<StatisticsTooltipController> StatisticsTooltipTemplate;

}
