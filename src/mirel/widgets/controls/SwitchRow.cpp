#include "mirel/widgets/controls/SwitchRow.h"

#include "mirel/widgets/controls/SlidingToggle.h"

namespace Mirel {

void SwitchRow::Bind(bool on, std::function<void(bool)> onChange) const {
  Toggle->Set(on);
  Toggle->OnValueChanged.Subscribe(std::move(onChange));
  Row->SetClick([toggle = Toggle] { toggle->ImpersonatePointerClick(); });
}

}
