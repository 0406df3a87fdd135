/*
 * Plays a one-time motion that swaps the icon for a check mark.
 */
#include "mirel/widgets/controls/CopyButtonVfx.h"

#include "pelto/design/DsImage.h"
#include "platform/motion/Animate.h"
#include "platform/motion/Sequence.h"

namespace Mirel {

void CopyButtonVfx::CopyEffect() {
  // The exchange returns the old value, so later calls stop here.
  if (std::exchange(played_, true)) return;
  Sequence(*this)
      .Append(Animate(*this).Scale(0, 0.2f))
      .Join(Animate(*this).Rotation(90, 0.1f))
      .Call([this] { Find<DsImage>()->SetSprite(DsImageComponent("check")); })
      .Append(Animate(*this).Scale(1, 0.2f))
      .Join(Animate(*this).Rotation(0, 0.1f));
}

}
