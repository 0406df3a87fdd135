#pragma once
#include <string>
#include <string_view>

#include "pelto/design/ComponentParameters.h"

namespace Pelto {

class DesignSystemManager;

template <class Parameters>
concept Blends = requires(const Parameters& one) { Blend(one, one, 0.5f); };

// Names a preset, and holds its parameters from the first time they are asked for. A new theme therefore shows in what
// is built or dressed from then on, and nowhere else.
template <class Parameters>
class DsComponentBase {
public:
  DsComponentBase() = default;
  template <std::convertible_to<std::string_view> Name>
  DsComponentBase(const Name& id) : Id(std::string_view(id)) {}
  // Of its own, without a preset.
  explicit DsComponentBase(const Parameters& own) : Held(own), IsHeld(true) {}

  const std::string& SelectedId() const { return Id; }
  // Nothing changes when there is none of that name.
  void SetIdByPresetName(std::string_view name);
  // Only for presets of another design system than the program's own.
  void Setup(const DesignSystemManager& manager) { Source = &manager; }

  const Parameters& ComponentParameters() const;

  // Moves towards the other; from then on it follows its own preset no more.
  void BlendComponent(const DsComponentBase& to, float percentage)
    requires Blends<Parameters>;

  bool operator==(const DsComponentBase& other) const {
    return Id == other.Id && ComponentParameters() == other.ComponentParameters();
  }

protected:
  std::string Id;

private:
  const DesignSystemManager* Source = nullptr;
  mutable Parameters Held;
  mutable bool IsHeld = false;
};

}
