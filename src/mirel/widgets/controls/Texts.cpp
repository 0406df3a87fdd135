#include "mirel/widgets/controls/Texts.h"

#include "pelto/text/TextKeys.h"

namespace Mirel {

Words GetPuzzleTimeFormatedString(TimeSpan time) {
  auto seconds = std::int64_t(time.TotalSeconds());
  return Filled(TextKey::time_format, seconds / 60, fmt::format("{:02}", seconds % 60));
}

void SetTextOrHide(TextController& label, const std::string& text) {
  label.SetText(text);
  label.Owner().SetActive(!text.empty());
}

}
