#pragma once
#include <string>
#include <vector>

#include "pelto/Pelto.h"
#include "platform/ui/Selectable.h"

namespace Platform {
class Node;
}

namespace Pelto {

// What becomes of the parts of a control that have this name. Where nothing is said, they stay as they are.
struct TransitionDsComponent {
  std::string Part;
  std::string Solid, Text;          // presets
  std::string Color, OutlineColor;  // of a box, a text or an icon
  std::string Layout;
};

struct TransitionStateConfig {
  SelectionState State;
  std::vector<TransitionDsComponent> Parts;
};

// The looks of a control in each of its states. The first one stands in for those that are missing.
struct DsTransitionConfig {
  std::string PresetName;
  std::vector<TransitionStateConfig> States;
};

struct DsTransitionUtil {
  static void UpdateByPreset(Node& control, const DsTransitionConfig&, SelectionState);
  static void UpdateTransition(Node& control, const TransitionStateConfig&);
};

}
