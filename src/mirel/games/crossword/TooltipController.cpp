/*
 * Makes a hidden tip that shows a text on demand and hides itself again. The single timer always
 * belongs to the latest Show.
 */
#include "mirel/games/crossword/TooltipController.h"

#include "platform/motion/Sequence.h"

namespace Mirel::Crossword {

TooltipController& TooltipController::Add(Builder& ui) {
  auto face = ui.Pressable("Ghost", {.Padding = Margins::Of(20, 12)});
  face.Text("body", "");
  auto& tooltip = Clickable<TooltipController>("Tooltip", face.Control());
  tooltip.SetClick([&tooltip] { tooltip.Hide(); });
  tooltip.Hide();
  return tooltip;
}

void TooltipController::Show(TextKey content) {
  // Stops the timer of an earlier tip. Without this, a tip shown at 0 seconds and replaced at 2
  // would vanish at 3 instead of 5.
  Hide();
  SetLabel(content);
  SetActive(true);
  timeout_ = Sequence(*this).Wait(TooltipDurationSeconds).Call([this] { Hide(); });
}

void TooltipController::Hide() {
  timeout_.Kill();
  SetActive(false);
}

}
