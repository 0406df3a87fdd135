#pragma once
#include <memory>
#include <string>
#include <typeinfo>

#include "pelto/design/DsImage.h"
#include "pelto/design/DsImageSolid.h"
#include "pelto/design/DsText.h"
#include "platform/layout/Fitters.h"
#include "platform/layout/GridLayout.h"
#include "platform/layout/LayoutElement.h"
#include "platform/layout/LinearLayout.h"
#include "platform/scene/Canvas.h"

namespace Platform {
class SetterLog;
}

namespace Pelto {

// The settings that a layout can store, one struct for each kind of component. Content such as text is not stored.
struct DsLayoutParamActive {
  bool Active;
  bool operator==(const DsLayoutParamActive&) const = default;
};

// One value of a node's Place. Each value is stored separately, so other code can move what no layout sets.
template <auto Get, auto Set>
struct DsLayoutParamRectTransform {
  std::decay_t<std::invoke_result_t<decltype(Get), const Place&>> Value;
  bool operator==(const DsLayoutParamRectTransform&) const = default;
};

struct DsLayoutParamDsImage {
  bool Enabled;
  ImageDesign Design;
  bool operator==(const DsLayoutParamDsImage&) const = default;
};

struct DsLayoutParamDsSolid {
  bool Enabled;
  float Opacity;
  SolidDesign Design;
  bool operator==(const DsLayoutParamDsSolid&) const = default;
};

struct DsLayoutParamDsText {
  bool Enabled;
  TextDesign Design;
  Alignment TextAlignmentOptions;
  bool operator==(const DsLayoutParamDsText&) const = default;
};

struct DsLayoutParamDsSpriteRenderer {
  ImageDesign Design;
  PictureType DrawMode;
  Vec2 Size;
  bool operator==(const DsLayoutParamDsSpriteRenderer&) const = default;
};

struct DsLayoutParamDsLayoutChanger {
  std::string LayoutName;
  bool operator==(const DsLayoutParamDsLayoutChanger&) const = default;
};

struct DsLayoutParamDsButton {
  int SelectedPresetIndex;
  bool operator==(const DsLayoutParamDsButton&) const = default;
};

struct DsLayoutParamCanvasGroup {
  float Alpha;
  bool Interactable, BlocksRaycast, IgnoreParentsGroup;
  bool operator==(const DsLayoutParamCanvasGroup&) const = default;
};

struct DsLayoutParamCanvas {
  bool OverrideSorting;
  int SortingOrder;
  SortingLayer Layer;
  bool operator==(const DsLayoutParamCanvas&) const = default;
};

using DsLayoutParamAspectRatioFitter = AspectFitter::Options;
using DsLayoutParamContentSizeFitter = ContentFitter::Options;
using DsLayoutParamLayoutGroup = LinearLayout::Options;
using DsLayoutParamGridLayoutGroup = GridLayout::Options;
using DsLayoutParamLayoutElement = LayoutElement::Options;

class DsLayoutParamBase {
public:
  virtual ~DsLayoutParamBase() = default;

  virtual bool ValidParam() const = 0;  // true while its component exists
  virtual bool IsCurrent() const = 0;   // true if the component has the saved value
  virtual bool WasSet(const SetterLog&) const = 0;
  virtual void UpdateParam() const = 0;  // applies the saved value
  // Applies a value between `from` and the saved one. `part` goes from 0 to 1.
  virtual void UpdateParam(const DsLayoutParamBase& from, float part) const = 0;
  virtual std::shared_ptr<const DsLayoutParamBase> SaveAgain() const = 0;  // the same setting, with its present value
  virtual const void* Find(const std::type_info& kind) const = 0;          // the saved value if it is of that kind

  static std::vector<std::shared_ptr<const DsLayoutParamBase>> SaveAll(Node&);
};

}
