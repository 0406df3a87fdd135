#include "pelto/design/DsButton.h"

namespace Pelto {

void DsButton::SetSelected(bool selected) {
  Chosen = selected;
  if (Working()) UpdateState(true);
}

}
