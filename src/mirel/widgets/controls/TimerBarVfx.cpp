#include "mirel/widgets/controls/TimerBarVfx.h"

#include "pelto/ui/ProgressBar.h"
#include "platform/motion/Animate.h"

namespace Mirel {

TimerBarVfx& TimerBarVfx::Add(Builder& ui, std::string_view color, const Room& room) {
  auto& timer = ui.Progress(color, 1, room).Owner().Add<TimerBarVfx>();
  timer.Hide();
  return timer;
}

void TimerBarVfx::ShowTimer(TimeSpan time) {
  auto& bar = *Find<ProgressBar>();
  drain_.Kill();
  Owner().SetActive(true);
  bar.SetValue(1);
  drain_ = Animate(bar).Change(&ProgressBar::Value, &ProgressBar::SetValue, 0, float(time.TotalSeconds()));
}

void TimerBarVfx::Hide() { Owner().SetActive(false); }

}
