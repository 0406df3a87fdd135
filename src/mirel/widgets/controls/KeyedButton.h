#pragma once
#include "mirel/widgets/controls/ButtonController.h"
#include "pelto/ui/ButtonKey.h"

namespace Mirel {

// The keys press the button too.
inline ButtonController& Clickable(std::string name, DsButton& button, std::initializer_list<Key> keys) {
  for (auto key : keys) button.Owner().Add<ButtonKey>(key);
  return Clickable(std::move(name), button);
}

}
