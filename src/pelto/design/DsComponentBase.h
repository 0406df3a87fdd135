#pragma once
#include <string>
#include <string_view>

#include "pelto/design/ComponentParameters.h"

namespace Pelto {

class DesignSystemManager;

template <class Parameters>
concept Blends = requires(const Parameters& one) { Blend(one, one, 0.5f); };

// Names a preset and caches its parameters at first use, so a change of theme affects only views styled after it.
template <class Parameters>
class DsComponentBase {
public:
  DsComponentBase() = default;
  template <std::convertible_to<std::string_view> Name>
  DsComponentBase(const Name& id) : selectedId_(std::string_view(id)) {}
  explicit DsComponentBase(const Parameters& own) : parameters_(own), cached_(true) {}

  const std::string& SelectedId() const { return selectedId_; }
  // Does nothing if there is no preset of that name.
  void SetIdByPresetName(std::string_view name);
  // Needed only for presets of another design system than the program's own.
  void Setup(const DesignSystemManager& manager) { manager_ = &manager; }

  const Parameters& ComponentParameters() const;

  // Interpolates the cached parameters towards `to`. They no longer follow the preset afterwards.
  void BlendComponent(const DsComponentBase& to, float percentage)
    requires Blends<Parameters>;

  bool operator==(const DsComponentBase& other) const {
    return selectedId_ == other.selectedId_ && ComponentParameters() == other.ComponentParameters();
  }

protected:
  std::string selectedId_;

private:
  const DesignSystemManager* manager_ = nullptr;
  mutable Parameters parameters_;
  mutable bool cached_ = false;
};

}
