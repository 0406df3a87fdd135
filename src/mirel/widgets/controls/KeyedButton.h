#pragma once
#include "mirel/widgets/controls/ButtonController.h"
#include "pelto/ui/ButtonKey.h"

namespace Mirel {

// Names a button and adds a controller to it. The keys press the button too.
//
//   dialog.OkButton = Clickable("Ok", panel.Button("Primary", TextKey::ok_label), {Key::Enter});
inline ButtonController& Clickable(std::string name, DsButton& button, std::initializer_list<Key> keys) {
  for (auto key : keys) button.Owner().Add<ButtonKey>(key);
  return Clickable(std::move(name), button);
}

}
