/*
 * Describes the presets once for reflection, and derives both their names and the full list from
 * that description.
 */
#include "pelto/animation/KinorationPreset.h"

#include <boost/describe.hpp>

namespace Pelto {

// A new preset must be added here too: one left out is named "?" and is absent from
// AllKinorationPresets.
BOOST_DESCRIBE_ENUM(KinorationPreset, Intro, IntroPositive, IntroNegative, Outro, OutroPositive, OutroNegative, Action,
                    ActionNegative, ActionPositive, Idle, IdlePositive, IdleNegative, GoToTarget, Collect, Equip,
                    Attention, Loading, Waitting)

std::string_view PresetName(KinorationPreset preset) { return boost::describe::enum_to_string(preset, "?"); }

std::vector<KinorationPreset> AllKinorationPresets() {
  std::vector<KinorationPreset> all;
  boost::mp11::mp_for_each<boost::describe::describe_enumerators<KinorationPreset>>(
      [&](auto one) { all.push_back(one.value); });
  return all;
}

}
