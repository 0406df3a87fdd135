/*
 * The flag is stored at any time, but the look is updated at once only while Working() holds.
 */
#include "pelto/design/DsButton.h"

namespace Pelto {

void DsButton::SetSelected(bool selected) {
  selected_ = selected;
  if (Working()) UpdateState(true);
}

}
