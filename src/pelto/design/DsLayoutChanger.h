#pragma once
#include <functional>
#include <string>
#include <string_view>
#include <vector>

#include "pelto/design/DsLayoutParam.h"
#include "platform/object/Component.h"

namespace Pelto {

// All that one node can differ in between the layouts.
struct ObjectParameter {
  Ref<Node> Obj;
  std::vector<std::shared_ptr<const DsLayoutParamBase>> Params;

  // As in `Find<DsLayoutParamDsText>()`; nothing when the layouts don't differ in that.
  template <class Kind>
  const Kind* Find() const {
    for (auto& param : Params)
      if (auto* found = param->Find(typeid(Kind))) return static_cast<const Kind*>(found);
    return nullptr;
  }
};

// One layout. All of a changer list the same nodes in the same order.
struct ConfigParameters {
  std::string LayoutName;
  std::vector<ObjectParameter> ObjectParameterList;
};

// Layouts leave this node alone, or all below it.
struct DsLayoutIgnore : Component {
  bool IgnoreSelf = false, IgnoreChildren = false;
};

// Switches what lies below it between named layouts: what is shown, where it is and how it looks.
//
//   key.Add<DsLayoutChanger>().Record({
//       {"Normal", [] {}},
//       {"Pressed", [&] { box.SetSolidPreset("key-pressed"), popup.SetActive(true); }},
//   });
class DsLayoutChanger : public Component {
public:
  struct NamedLayout {
    std::string Name;
    std::function<void()> Make;
  };
  // A layout is what its function makes of everything as it stands now. The first one holds until another is wanted.
  void Record(const std::vector<NamedLayout>&);

  void ChangeTo(std::string_view layoutName);
  void ChangeTo(int index);

  const std::string& GetCurrentLayoutName() const { return LayoutName; }
  std::vector<std::string> GetLayoutNameList() const;
  bool HasLayoutName(std::string_view) const;

  // For those who lead from one layout to the other themselves. It counts as the current one from then on.
  std::optional<ConfigParameters> GetConfigParameterByLayoutName(std::string_view);

private:
  const ConfigParameters* Find(std::string_view) const;
  bool CanUpdateObject(const ObjectParameter&) const;

  std::vector<ConfigParameters> ConfigParameterList;
  std::string LayoutName;
};

}
