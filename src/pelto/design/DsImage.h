#pragma once
#include <optional>

#include "pelto/design/DsBase.h"
#include "pelto/design/DsComponents.h"
#include "platform/ui/Image.h"

namespace Pelto {

// An icon, in its own colours or in the one that it is given.
class DsImage : public Image, public DsBase {
public:
  explicit DsImage(DsImageComponent = {});

  const DsImageComponent& GetImageComponent() const { return Icon; }
  DsColorComponent GetColor1ColorComponent() const;

  using Image::SetSprite;
  void SetSprite(DsImageComponent);
  using Visual::SetColor;
  void SetColor(DsColorComponent);
  bool TakesColor() const { return !Icon.ComponentParameters().Color.empty(); }  // has none of its own

  void UpdateDesign() override;

private:
  DsImageComponent Icon;
  std::optional<DsColorComponent> Ink;
};

}
