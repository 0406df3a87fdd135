#include "pelto/design/DsButton.h"

namespace Pelto {

namespace {

using enum SelectionState;

TransitionStateConfig Look(SelectionState state, const char* solid, const char* ink) {
  return {state, {{.Part = "Face", .Solid = solid}, {.Part = "Label", .Color = ink}, {.Part = "Icon", .Color = ink}}};
}

}

const DsTransitionConfigs& ButtonPresets() {
  static const DsTransitionConfigs presets{
      {"Primary", {Look(Normal, "primary", "on-brand")}},
      {"Hard", {Look(Normal, "hard", "on-brand")}},
      {"Coin", {Look(Normal, "coin", "on-coin")}},
      {"Danger", {Look(Normal, "danger", "on-brand")}},
      {"Ghost", {Look(Normal, "ghost", "ink"), Look(Selected, "chosen", "ink")}},
      {"Secondary", {Look(Normal, "pill-press", "ink")}},
      {"Disabled", {Look(Normal, "pill", "faint")}},
      {"Round", {Look(Normal, "round", "ink")}},
      {"Card", {Look(Normal, "card-press", "ink")}},
      {"Key", {Look(Normal, "key", "ink")}},
      {"Day", {Look(Normal, "day", "ink"), Look(Selected, "day-chosen", "on-brand")}},
      {"Tab", {Look(Normal, "clear", "soft"), Look(Selected, "clear", "brand")}},
  };
  return presets;
}

}
