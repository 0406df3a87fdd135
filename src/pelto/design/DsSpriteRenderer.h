/*
 * Draws an icon whose sprite and colour come from design components. The components are kept, not
 * just their results, so that UpdateDesign can resolve them again.
 */
#pragma once
#include <optional>

#include "pelto/design/DsBase.h"
#include "pelto/design/DsComponents.h"
#include "platform/scene/SpriteRenderer.h"

namespace Pelto {

// An icon among the pieces of a board.
class DsSpriteRenderer : public SpriteRenderer, public DsBase {
public:
  explicit DsSpriteRenderer(DsImageComponent = {});

  const DsImageComponent& GetDsImageComponent() const { return Icon; }
  DsColorComponent GetDsColorComponent() const;

  using SpriteRenderer::SetSprite;
  void SetSprite(DsImageComponent);
  using Visual::SetColor;
  void SetColor(DsColorComponent);

  void UpdateDesign() override;

private:
  DsImageComponent Icon;
  // Empty until SetColor receives a component. Until then the colour of the icon's parameters is
  // used.
  std::optional<DsColorComponent> Ink;
};

}
