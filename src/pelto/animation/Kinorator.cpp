/*
 * Turns a preset's list of steps into one sequence. Parts of an older animation are ended first,
 * then all initial states are applied, and then the steps are inserted one after another.
 */
#include "pelto/animation/Kinorator.h"

#include "pelto/design/DsLogger.h"

namespace Pelto {

float Kinorator::GetAnimDuration(KinorationPreset preset) const {
  float total = 0;
  for (auto& step : KinorationPresetSetupList[preset].KinorationSetupList) total += step.Duration();
  return total;
}

bool Kinorator::Plays(KinorationPreset preset) const { return bool(KinorationPresetSetupList[preset]); }

void Kinorator::SetupAnimation(KinorationPreset preset, const Sequence& part, int playingAnimationId) {
  // An equal id means that this animator has joined the same animation again, so its earlier parts
  // stay.
  if (std::exchange(playingAnimationId_, playingAnimationId) != playingAnimationId)
    for (auto& old : std::exchange(parts_, {})) old.Kill();
  parts_.push_back(part);

  if (!Plays(preset)) return DsLogger::Unknown("animation", fmt::format("{}: {}", Owner().Path(), PresetName(preset)));
  SetupInitialState(preset);

  float at = 0;
  for (auto& step : KinorationPresetSetupList[preset].KinorationSetupList) {
    Sequence own(*this);
    step.Kinoration->Play(*this, step.Attrs, own);
    part.Insert(at, own);
    // Steps of 0.3 and 0.5 seconds start at 0 and 0.3. A step that runs longer than its Duration
    // overlaps the next.
    at += step.Duration();
  }
}

void Kinorator::SetupInitialState(KinorationPreset preset) {
  initialStateApplied_ = true;
  for (auto& step : KinorationPresetSetupList[preset].KinorationSetupList)
    step.Kinoration->SetupInitialState(*this, step.Attrs);
}

}
