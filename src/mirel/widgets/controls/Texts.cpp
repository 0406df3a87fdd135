#include "mirel/widgets/controls/Texts.h"

namespace Mirel {

void SetTextOrHide(TextController& label, const std::string& text) {
  label.SetText(text);
  label.Owner().SetActive(!text.empty());
}

}
