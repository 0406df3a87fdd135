/*
 * Resolves a preset name to its parameters when they are first needed and keeps a copy. Changing
 * the name discards the copy, and blending replaces it with values of its own. A manager given by
 * Setup goes before the current one.
 */
#include "pelto/design/DsComponentBase.h"

#include "pelto/design/DesignSystemManager.h"

namespace Pelto {

template <class Parameters>
void DsComponentBase<Parameters>::SetIdByPresetName(std::string_view name) {
  auto* manager = manager_ ? manager_ : DesignSystemManager::Current();
  if (!manager || !manager->GetPresetComponentByName<Parameters>(name)) return;
  selectedId_ = name;
  cached_ = false;
}

template <class Parameters>
const Parameters& DsComponentBase<Parameters>::ComponentParameters() const {
  auto* manager = manager_ ? manager_ : DesignSystemManager::Current();
  // While there is no manager, nothing is marked as cached, so the plain parameters are returned
  // and a later call tries again.
  if (!cached_ && manager && !selectedId_.empty()) {
    parameters_ = manager->GetPresetComponentById<Parameters>(selectedId_);
    cached_ = true;
  }
  return parameters_;
}

template <class Parameters>
void DsComponentBase<Parameters>::BlendComponent(const DsComponentBase& to, float percentage)
  requires Blends<Parameters>
{
  auto from = ComponentParameters();
  if (percentage >= 1)
    parameters_ = to.ComponentParameters();
  else if (percentage > 0)
    parameters_ = Blend(from, to.ComponentParameters(), percentage);
  // Without this, a blend made before any manager exists would later be overwritten by the preset.
  cached_ = true;
}

template class DsComponentBase<ColorComponentParameters>;
// BlendComponent is left out here, because images have no Blend and so don't meet its constraint.
template class DsComponentBase<ImageComponentParameters>;
template class DsComponentBase<SolidComponentParameters>;
template class DsComponentBase<TextComponentParameters>;

}
