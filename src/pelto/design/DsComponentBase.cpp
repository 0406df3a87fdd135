#include "pelto/design/DsComponentBase.h"

#include "pelto/design/DesignSystemManager.h"

namespace Pelto {

template <class Parameters>
void DsComponentBase<Parameters>::SetIdByPresetName(std::string_view name) {
  auto* manager = Source ? Source : DesignSystemManager::Current();
  if (!manager || !manager->GetPresetComponentByName<Parameters>(name)) return;
  Id = name;
  IsHeld = false;
}

template <class Parameters>
const Parameters& DsComponentBase<Parameters>::ComponentParameters() const {
  auto* manager = Source ? Source : DesignSystemManager::Current();
  if (!IsHeld && manager && !Id.empty()) {
    Held = manager->GetPresetComponentById<Parameters>(Id);
    IsHeld = true;
  }
  return Held;
}

template <class Parameters>
void DsComponentBase<Parameters>::BlendComponent(const DsComponentBase& to, float percentage)
  requires Blends<Parameters>
{
  auto from = ComponentParameters();
  if (percentage >= 1)
    Held = to.ComponentParameters();
  else if (percentage > 0)
    Held = Blend(from, to.ComponentParameters(), percentage);
  IsHeld = true;
}

template class DsComponentBase<ColorComponentParameters>;
template class DsComponentBase<ImageComponentParameters>;
template class DsComponentBase<SolidComponentParameters>;
template class DsComponentBase<TextComponentParameters>;

}
