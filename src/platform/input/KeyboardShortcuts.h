#pragma once
#include <string_view>

#include "platform/input/Keys.h"
#include "platform/object/Component.h"
#include "platform/object/Signal.h"

namespace Platform {

// Hears the physical keyboard as long as a press could reach its node, except for what a text field takes.
class KeyboardShortcuts : public Component {
public:
  Signal<std::string_view> OnTyped;  // UTF-8, upper or lower case as typed; a space counts as text too
  Signal<const KeyPress&> OnKey;     // a key went down or repeats

protected:
  void Created() override;

private:
  bool Listens() const;
};

}
