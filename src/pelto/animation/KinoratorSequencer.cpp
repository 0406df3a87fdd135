/*
 * Plays one preset by letting its listed members join at their own delays, and measures the preset
 * by the member that ends last. An entry without a preset of its own uses the one being played.
 * Extra attributes are gathered beforehand through SetDynamicAnimation, and SetupAnimation hands
 * them to the members and forgets them.
 */
#include "pelto/animation/KinoratorSequencer.h"

#include "pelto/design/DsLogger.h"

namespace Pelto {

namespace {

std::string Describe(const KinoratorBase& animator, KinorationPreset preset) {
  return fmt::format("{}: {}", animator.Owner().Path(), PresetName(preset));
}

}

// Reports missing presets of the members at the start, before they are played.
void KinoratorSequencer::Started() {
  for (auto preset : AllKinorationPresets())
    for (auto& [member, delay, own] : KinorationSetupList[preset])
      if (auto what = own.value_or(preset); member && !member->Plays(what))
        DsLogger::Unknown("animation", Describe(*member, what));
  KinoratorBase::Started();
}

float KinoratorSequencer::GetAnimDuration(KinorationPreset preset) const {
  // A panel of 0.4 without delay and coins of 0.2 after 0.3 give max(0.4, 0.5) = 0.5. An empty
  // list gives 0.
  float longest = 0;
  for (auto& [member, delay, own] : KinorationSetupList[preset])
    if (member) longest = std::max(longest, delay + member->GetAnimDuration(own.value_or(preset)));
  return longest;
}

bool KinoratorSequencer::Plays(KinorationPreset preset) const { return !KinorationSetupList[preset].empty(); }

void KinoratorSequencer::SetupAnimation(KinorationPreset preset, const Sequence& part, int playingAnimationId) {
  if (!Plays(preset)) DsLogger::Unknown("animation", Describe(*this, preset));

  // Emptied before the loop, so that the attributes don't leak into a later animation even if
  // every member is skipped.
  auto targets = std::exchange(dynamicAnimation_, {});
  for (auto& [member, delay, own] : KinorationSetupList[preset]) {
    if (!member || !member->Owner().IsActive()) continue;
    member->SetDynamicAnimation(targets);
    Sequence turn(*member);
    member->Join(own.value_or(preset), turn, playingAnimationId);
    part.Insert(delay, turn);
  }
}

// A member that is listed several times gets the starting values of its first entry.
void KinoratorSequencer::PropagateInitialState() {
  auto preset = InitialStateKinorationPreset;
  // Runs backwards, so that a member's first entry is written last and wins.
  for (auto& [member, delay, own] : KinorationSetupList[preset] | std::views::reverse)
    if (member) SetInitialStateOf(*member, own.value_or(preset));
}

}
