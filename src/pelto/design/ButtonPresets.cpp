/*
 * Holds the looks of the named button presets, as rows that each pair a SelectionState with the
 * names to use in that state. A preset lists only some states: "Ready" has rows for Normal and
 * Disabled, but none for Pressed or Selected.
 */
#include "pelto/design/DsControl.h"

namespace Pelto {

const DsTransitionConfigs& ButtonPresets() {
  using enum SelectionState;
  // Built once, at the first call, and kept until the program ends, so callers may hold on to the
  // reference. The values in a row go by position: a row that needs the fourth, as in "Choice",
  // must also fill the second and third.
  static const DsTransitionConfigs presets{
      {"Primary", {{Normal, "primary", "on-brand"}, {Disabled, "off", "on-off"}}},
      {"Ready", {{Normal, "ready", "ink"}, {Disabled, "off", "on-off"}}},
      {"Hard", {{Normal, "hard", "on-brand"}, {Disabled, "off", "on-off"}}},
      {"Coin", {{Normal, "coin", "on-coin"}, {Disabled, "off", "on-off"}}},
      {"Danger", {{Normal, "danger", "on-brand"}, {Disabled, "off", "on-off"}}},
      {"Ghost", {{Normal, "ghost", "ink"}, {Selected, "chosen", "ink"}}},
      {"Secondary", {{Normal, "pill-press", "ink"}}},
      {"Disabled", {{Normal, "pill", "faint"}}},
      {"Round", {{Normal, "round", "ink"}}},
      {"Card", {{Normal, "card-press", "ink"}}},
      {"Entry", {{Normal, "clear"}, {Highlighted, "entry-pressed"}, {Pressed, "entry-pressed"}}},
      {"Choice", {{Normal, "clear", "ink", "Off"}, {Selected, "entry-chosen", "ink", "On"}}},
      {"Clear", {{Normal, "clear", "ink"}}},
      {"Key", {{Normal, "key", "ink"}}},
      {"Day", {{Normal, "day", "ink"}, {Selected, "day-chosen", "on-brand"}}},
      {"Tab", {{Normal, "clear", "soft", "Normal"}, {Selected, "clear", "brand", "Selected"}}},
      {"Follow", {{Normal, "ghost", "brand"}, {Selected, "ghost", "soft"}}},
      {"Segment", {{Normal, "clear", "ink"}, {Selected, "segment", "ink"}}},
      {"Switch", {{Normal, "switch-off", "", "Off"}, {Selected, "switch-on", "", "On"}}},
  };
  return presets;
}

}
