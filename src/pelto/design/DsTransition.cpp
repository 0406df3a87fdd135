#include "pelto/design/DsTransition.h"

#include "pelto/design/DsImage.h"
#include "pelto/design/DsImageSolid.h"
#include "pelto/design/DsText.h"

namespace Pelto {

namespace {

std::optional<DsColorComponent> Given(const std::string& color) {
  return color.empty() ? std::nullopt : std::optional<DsColorComponent>(color);
}

void Apply(const TransitionDsComponent& change, Node& part) {
  if (auto* box = part.Find<DsImageSolid>()) {
    if (!change.Solid.empty()) box->SetSolidPreset(change.Solid);
    box->SetColor(Given(change.Color), Given(change.OutlineColor));
  }
  if (auto* text = part.Find<DsText>()) {
    if (!change.Text.empty()) text->SetTextPreset(change.Text);
    if (!change.Color.empty()) text->SetColor(change.Color);
  }
  if (auto* icon = part.Find<DsImage>(); icon && icon->TakesColor() && !change.Color.empty())
    icon->SetColor(change.Color);
}

void ApplyBelow(const TransitionDsComponent& change, Node& node) {
  for (auto& child : std::vector(node.Children())) {
    if (child->Name == change.Part) Apply(change, *child);
    ApplyBelow(change, *child);
  }
}

}

void DsTransitionUtil::UpdateByPreset(Node& control, const DsTransitionConfig& preset, SelectionState state) {
  if (preset.States.empty()) return;
  auto found = std::ranges::find(preset.States, state, &TransitionStateConfig::State);
  UpdateTransition(control, found == preset.States.end() ? preset.States.front() : *found);
}

void DsTransitionUtil::UpdateTransition(Node& control, const TransitionStateConfig& state) {
  for (auto& change : state.Parts) ApplyBelow(change, control);
}

}
