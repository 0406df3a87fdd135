#include "pelto/animation/KinorationSteps.h"
#include "pelto/animation/Kinorator.h"
#include "pelto/design/DsLogger.h"
#include "platform/motion/ValueMotion.h"

namespace Pelto {

namespace {

using Param = std::shared_ptr<const DsLayoutParamBase>;

// From whatever it is when its turn comes.
Motion Lead(Node& node, Param to, float seconds) {
  struct State {
    Param From;  // nothing to do without one
    float Done;
  };
  return Motion::Start(MakeValueMotion(
      node, seconds, [to] { return State{to->ValidParam() && !to->IsCurrent() ? to->SaveAgain() : nullptr, 0}; },
      [to](const State& now) {
        if (now.From && to->ValidParam()) to->UpdateParam(*now.From, now.Done);
      },
      [](const State& from, float done) { return State{from.From, done}; }));
}

// The old icon goes, and the new one comes in its place.
Motion Swap(Node& node, Param to, float seconds, std::function<void(float)> show) {
  return Motion::Start(MakeValueMotion(
      node, seconds, [] { return 0.0f; },
      [to, show = std::move(show)](float done) {
        if (done >= 0.5f && to->ValidParam() && !to->IsCurrent()) to->UpdateParam();
        show(std::abs(1 - 2 * done));
      },
      [](float, float done) { return done; }));
}

std::function<void(float)> Showing(Kinorator& animator, Node& node, ImageChangeType how) {
  if (how == ImageChangeType::Fade)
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

bool BringsAnotherIcon(const DsLayoutParamBase& param) {
  auto* icon = param.ValidParam() ? IconIn(param) : nullptr;
  return icon && !(*icon == *IconIn(*param.SaveAgain()));
}

}

DsLayoutChange::DsLayoutChange(DsLayoutChanger& changer, std::string layout, LayoutTransition how)
    : Changer(changer), LayoutName(std::move(layout)), How(how) {
  if (!changer.HasLayoutName(LayoutName))
    DsLogger::Unknown("layout", fmt::format("{}: {}", changer.Owner().Path(), LayoutName));
}

void DsLayoutChange::Play(Kinorator& animator, const KinorationAttrs& attrs, const Sequence& part) const {
  auto layout = Changer ? Changer->GetConfigParameterByLayoutName(LayoutName) : std::nullopt;
  if (!layout) return;

  float seconds = How.SpDuration / attrs.TimeScale;
  double at = 0;
  for (auto& object : layout->ObjectParameterList) {
    auto& node = *object.Obj;
    Param icon;
    for (auto& param : object.Params)
      if (How.ImageChangeType != ImageChangeType::Default && BringsAnotherIcon(*param))
        icon = param;
      else
        part.Insert(at, Lead(node, param, seconds).With(How.EaseType));
    if (icon)
      part.Insert(at, Swap(node, icon, seconds, Showing(animator, node, How.ImageChangeType)).With(How.EaseType));
    at += How.Delay / attrs.TimeScale;
  }
}

}
