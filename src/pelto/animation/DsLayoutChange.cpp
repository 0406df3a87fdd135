/*
 * Animates a node tree into a named layout by adding one motion per parameter to a sequence.
 * Ordinary parameters are tweened from the state they have when their motion starts. When the
 * settings ask for it, a parameter that brings a different icon is instead swapped while its node
 * is faded or scaled away. Successive nodes can start with a delay between them.
 */
#include "pelto/animation/KinorationSteps.h"
#include "pelto/animation/Kinorator.h"
#include "pelto/design/DsLogger.h"
#include "platform/motion/ValueMotion.h"

namespace Pelto {

namespace {

using Param = std::shared_ptr<const DsLayoutParamBase>;

// The start state is saved when the tween begins, not when it is built. If the parameter is
// invalid or already current by then, `From` stays null and the tween changes nothing.
Motion TweenParam(Node& node, Param to, float seconds) {
  struct State {
    Param From;  // null if there is nothing to change
    float Done;
  };
  return Motion::Start(MakeValueMotion(
      node, seconds, [to] { return State{to->ValidParam() && !to->IsCurrent() ? to->SaveAgain() : nullptr, 0}; },
      [to](const State& now) {
        if (now.From && to->ValidParam()) to->UpdateParam(*now.From, now.Done);
      },
      [](const State& from, float done) { return State{from.From, done}; }));
}

// Hides the node, applies the parameter at the halfway point and shows the node again. The visible
// part is 1 at the start, 0.5 at a quarter, 0 at half and 1 at the end.
Motion Swap(Node& node, Param to, float seconds, std::function<void(float)> show) {
  return Motion::Start(MakeValueMotion(
      node, seconds, [] { return 0.0f; },
      [to, show = std::move(show)](float done) {
        if (done >= 0.5f && to->ValidParam() && !to->IsCurrent()) to->UpdateParam();
        show(std::abs(1 - 2 * done));
      },
      [](float, float done) { return done; }));
}

// Neither lookup can give null, as every node has a Place and a missing CanvasGroup is added. The
// part is a share of the resting value, so 1 brings back the node's normal look.
std::function<void(float)> Showing(Kinorator& animator, Node& node, ImageChangeType settings) {
  if (settings == ImageChangeType::Fade)
    return [fade = animator.Driven.Find(DataType::Fade, node)](float part) { fade->Put(part, Relation::TimesRest); };
  return [scale = animator.Driven.Find(DataType::Scale, node)](float part) {
    scale->Put({part, part}, Relation::TimesRest);
  };
}

const DsImageComponent* IconIn(const DsLayoutParamBase& param) {
  if (auto* image = static_cast<const DsLayoutParamDsImage*>(param.Find(typeid(DsLayoutParamDsImage))))
    return &image->Design.Icon;
  auto* sprite = static_cast<const DsLayoutParamDsSpriteRenderer*>(param.Find(typeid(DsLayoutParamDsSpriteRenderer)));
  return sprite ? &sprite->Design.Icon : nullptr;
}

// Compares with the icon of a freshly saved state, so `SaveAgain` is expected to give the same
// kind of parameter.
bool BringsAnotherIcon(const DsLayoutParamBase& param) {
  auto* icon = param.ValidParam() ? IconIn(param) : nullptr;
  return icon && !(*icon == *IconIn(*param.SaveAgain()));
}

bool HasSwitches(const DsLayoutParamBase& param) {
  return IconIn(param) || param.Find(typeid(DsLayoutParamCanvasGroup)) ||
         param.Find(typeid(DsLayoutParamLayoutElement));
}

// Applies the values that can't be tweened. They change at once, even if the node's tween starts later.
void ApplySwitches(const DsLayoutParamBase& to) {
  if (to.ValidParam() && !to.IsCurrent()) to.UpdateParam(*to.SaveAgain(), 0);
}

}

DsLayoutChange::DsLayoutChange(DsLayoutChanger& changer, std::string layout, LayoutTransition settings)
    : changer_(changer), layoutName_(std::move(layout)), settings_(settings) {
  if (!changer.HasLayoutName(layoutName_))
    DsLogger::Unknown("layout", fmt::format("{}: {}", changer.Owner().Path(), layoutName_));
}

void DsLayoutChange::Play(Kinorator& animator, const KinorationAttrs& attrs, const Sequence& part) const {
  // The changer may be gone by now, or may not know the layout. Nothing is added then.
  auto layout = changer_ ? changer_->GetConfigParameterByLayoutName(layoutName_) : std::nullopt;
  if (!layout) return;

  float seconds = settings_.SpDuration / attrs.TimeScale;
  double at = 0;
  for (auto& object : layout->ObjectParameterList) {
    auto& node = *object.Obj;
    Param icon;
    for (auto& param : object.Params)
      if (settings_.ImageChangeType != ImageChangeType::Default && BringsAnotherIcon(*param)) {
        icon = param;
      } else {
        // A node at 0 needs no extra step, since its tween starts with the part.
        if (at > 0 && HasSwitches(*param)) part.Insert(0, [param] { ApplySwitches(*param); });
        part.Insert(at, TweenParam(node, param, seconds).With(settings_.EaseType));
      }
    if (icon)
      part.Insert(
          at, Swap(node, icon, seconds, Showing(animator, node, settings_.ImageChangeType)).With(settings_.EaseType));
    // The delay grows per node, not per parameter. With a `Delay` of 0.1 and a `TimeScale` of 2,
    // nodes start at 0, 0.05 and 0.1.
    at += settings_.Delay / attrs.TimeScale;
  }
}

}
