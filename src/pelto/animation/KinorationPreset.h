/*
 * Defines the presets and a table with one named field for each. Callers fill the table by field
 * name, while the animators look entries up by enum value. An array of member pointers joins the
 * two, so enum, fields and array have to change together.
 */
#pragma once
#include <array>
#include <string_view>
#include <vector>

#include "pelto/Pelto.h"

namespace Pelto {

// The names by which animations are played. Each animator defines its own steps for them.
enum class KinorationPreset {
  Intro,
  IntroPositive,
  IntroNegative,
  Outro,
  OutroPositive,
  OutroNegative,
  Action,
  ActionNegative,
  ActionPositive,
  Idle,
  IdlePositive,
  IdleNegative,
  GoToTarget,
  Collect,
  Equip,
  Attention,
  Loading,
  Waitting
};

std::string_view PresetName(KinorationPreset);
std::vector<KinorationPreset> AllKinorationPresets();

// Holds one T for each preset: `{.Intro = …, .Outro = …}`
template <class T>
struct PerPreset {
  T Intro, IntroPositive, IntroNegative, Outro, OutroPositive, OutroNegative;
  T Action, ActionNegative, ActionPositive, Idle, IdlePositive, IdleNegative;
  T GoToTarget, Collect, Equip, Attention, Loading, Waitting;

  // The enum value is the index: ActionNegative is 7, and All[7] points to the field
  // ActionNegative. There is no range check.
  const T& operator[](KinorationPreset preset) const { return this->*All[std::size_t(preset)]; }

private:
  // Keep this in the order of the enum. A swapped pair would still compile, but would play the
  // wrong preset.
  static constexpr std::array<T PerPreset::*, 18> All{
      &PerPreset::Intro,          &PerPreset::IntroPositive, &PerPreset::IntroNegative, &PerPreset::Outro,
      &PerPreset::OutroPositive,  &PerPreset::OutroNegative, &PerPreset::Action,        &PerPreset::ActionNegative,
      &PerPreset::ActionPositive, &PerPreset::Idle,          &PerPreset::IdlePositive,  &PerPreset::IdleNegative,
      &PerPreset::GoToTarget,     &PerPreset::Collect,       &PerPreset::Equip,         &PerPreset::Attention,
      &PerPreset::Loading,        &PerPreset::Waitting};
};

}
