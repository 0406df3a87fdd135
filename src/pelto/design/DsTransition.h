#pragma once
#include <string>
#include <vector>

#include "pelto/Pelto.h"
#include "platform/ui/Selectable.h"

namespace Platform {
class Node;
}

namespace Pelto {

// The looks of a control in one state. What is empty stays as it is.
struct TransitionStateConfig {
  SelectionState State;
  std::string Solid;   // its box
  std::string Ink;     // the colour of all on it that has none of its own
  std::string Layout;  // of the changer that stands on it
};

// One of the looks that a control can have. Its first state stands in for those that are missing.
struct DsTransitionConfig {
  std::string PresetName;
  std::vector<TransitionStateConfig> States;
};

struct DsTransitionUtil {
  // False when the preset has no looks for the state.
  static bool UpdateByPreset(Node& face, const DsTransitionConfig&, SelectionState);
};

}
