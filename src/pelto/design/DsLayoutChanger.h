#pragma once
#include <functional>
#include <string>
#include <string_view>
#include <vector>

#include "pelto/design/DsLayoutParam.h"
#include "platform/object/Component.h"

namespace Pelto {

struct ObjectParameter {
  Ref<Node> Obj;
  std::vector<std::shared_ptr<const DsLayoutParamBase>> Params;

  // Finds a setting, for example `Find<DsLayoutParamDsText>()`. Returns null if no layout sets that kind.
  template <class Kind>
  const Kind* Find() const {
    for (auto& param : Params)
      if (auto* found = param->Find(typeid(Kind))) return static_cast<const Kind*>(found);
    return nullptr;
  }
};

// All layouts of a changer list the same nodes in the same order.
struct ConfigParameters {
  std::string LayoutName;
  std::vector<ObjectParameter> ObjectParameterList;
};

struct DsLayoutIgnore : Component {
  bool IgnoreSelf = false, IgnoreChildren = false;
};

// Switches everything below it between named layouts, which say what is shown, where it is and how it looks:
//   key.Add<DsLayoutChanger>().Record({
//       {"Normal", [] {}},
//       {"Pressed", [&] { box.SetSolidPreset("key-pressed"); }},
//   });
class DsLayoutChanger : public Component {
public:
  struct NamedLayout {
    std::string Name;
    std::function<void()> Make;
  };
  // Runs each function on the subtree, records what it sets, and undoes it. Then applies the first layout. If only some
  // layouts set a value, the others restore its present value.
  void Record(const std::vector<NamedLayout>&);

  void ChangeTo(std::string_view layoutName);
  void ChangeTo(int index);

  const std::string& GetCurrentLayoutName() const { return layoutName_; }
  std::vector<std::string> GetLayoutNameList() const;
  bool HasLayoutName(std::string_view) const;

  // For animated changes: returns the layout and makes it the current one, without applying it.
  std::optional<ConfigParameters> GetConfigParameterByLayoutName(std::string_view);

private:
  const ConfigParameters* Find(std::string_view) const;
  bool CanUpdateObject(const ObjectParameter&) const;

  std::vector<ConfigParameters> layouts_;
  std::string layoutName_;
};

}
