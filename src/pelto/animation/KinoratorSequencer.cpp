#include "pelto/animation/KinoratorSequencer.h"

#include "pelto/design/DsLogger.h"

namespace Pelto {

namespace {

std::string Full(const KinoratorBase& animator, KinorationPreset preset) {
  return fmt::format("{}: {}", animator.Owner().Path(), PresetName(preset));
}

}

// What is missing is known as soon as the screen is built.
void KinoratorSequencer::Started() {
  for (auto preset : AllKinorationPresets())
    for (auto& [member, delay, own] : KinorationSetupList[preset])
      if (auto what = own.value_or(preset); member && !member->Plays(what))
        DsLogger::Unknown("animation", Full(*member, what));
  KinoratorBase::Started();
}

float KinoratorSequencer::GetAnimDuration(KinorationPreset preset) const {
  float longest = 0;
  for (auto& [member, delay, own] : KinorationSetupList[preset])
    if (member) longest = std::max(longest, delay + member->GetAnimDuration(own.value_or(preset)));
  return longest;
}

bool KinoratorSequencer::Plays(KinorationPreset preset) const { return !KinorationSetupList[preset].empty(); }

void KinoratorSequencer::SetupAnimation(KinorationPreset preset, const Sequence& part, int playingAnimationId) {
  if (!Plays(preset)) DsLogger::Unknown("animation", Full(*this, preset));

  auto targets = std::exchange(DynamicAnimation, std::nullopt);
  for (auto& [member, delay, own] : KinorationSetupList[preset]) {
    if (!member || !member->Owner().IsActive()) continue;
    if (targets) member->SetDynamicAnimation(*targets);
    Sequence turn(*member);
    member->Join(own.value_or(preset), turn, playingAnimationId);
    part.Insert(delay, turn);
  }
}

// Who plays several waits for the first of them.
void KinoratorSequencer::PropagateInitialState() {
  auto preset = InitialStateKinorationPreset;
  for (auto& [member, delay, own] : KinorationSetupList[preset] | std::views::reverse)
    if (member) Lead(*member, own.value_or(preset));
}

}
