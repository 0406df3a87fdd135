#include "pelto/design/DsLayoutChanger.h"

#include "pelto/design/DsLogger.h"

namespace Pelto {

namespace {

struct Setting {
  Ref<Node> Obj;
  std::shared_ptr<const DsLayoutParamBase> AsBuilt;
  std::vector<std::shared_ptr<const DsLayoutParamBase>> InLayouts;  // nothing where it is as built
};

// Below another changer, that one is in charge.
void SaveBelow(Node& node, const Node& top, std::vector<Setting>& all) {
  for (auto& param : DsLayoutParamBase::SaveAll(node)) all.push_back({node, param, {}});
  if (&node != &top && node.Find<DsLayoutChanger>()) return;
  for (auto& child : node.Children()) SaveBelow(*child, top, all);
}

}

void DsLayoutChanger::Record(const std::vector<NamedLayout>& layouts) {
  std::vector<Setting> settings;
  SaveBelow(Owner(), Owner(), settings);

  for (auto& layout : layouts) {
    layout.Make();
    for (auto& setting : settings) {
      bool same = setting.AsBuilt->IsCurrent();
      setting.InLayouts.push_back(same ? nullptr : setting.AsBuilt->SaveAgain());
      if (!same) setting.AsBuilt->UpdateParam();
    }
  }
  std::erase_if(settings,
                [](auto& it) { return std::ranges::count(it.InLayouts, nullptr) == std::ssize(it.InLayouts); });

  for (std::size_t i = 0; i < layouts.size(); i++) {
    auto& list = ConfigParameterList.emplace_back(layouts[i].Name).ObjectParameterList;
    for (auto& [node, asBuilt, inLayouts] : settings) {
      if (list.empty() || !(list.back().Obj == node)) list.push_back({node, {}});
      list.back().Params.push_back(inLayouts[i] ? inLayouts[i] : asBuilt);
    }
  }
  if (!layouts.empty()) ChangeTo(layouts.front().Name);
}

// The nearest word on it counts.
bool DsLayoutChanger::CanUpdateObject(const ObjectParameter& object) const {
  auto* obj = object.Obj.Get();
  for (auto* at = obj; at; at = at->Parent()) {
    if (auto* ignore = at->Find<DsLayoutIgnore>()) return at == obj ? !ignore->IgnoreSelf : !ignore->IgnoreChildren;
    if (at == &Owner()) break;
  }
  return obj;
}

const ConfigParameters* DsLayoutChanger::Find(std::string_view name) const {
  auto found = std::ranges::find(ConfigParameterList, name, &ConfigParameters::LayoutName);
  return found == ConfigParameterList.end() ? nullptr : &*found;
}

void DsLayoutChanger::ChangeTo(std::string_view name) {
  LayoutName = name;
  auto* layout = Find(name);
  if (!layout) return DsLogger::Unknown("layout", fmt::format("{}: {}", Owner().Path(), name));

  for (auto& object : layout->ObjectParameterList)
    if (CanUpdateObject(object))
      for (auto& param : object.Params)
        if (param->ValidParam() && !param->IsCurrent()) param->UpdateParam();
}

void DsLayoutChanger::ChangeTo(int index) {
  if (index >= 0 && index < std::ssize(ConfigParameterList)) return ChangeTo(ConfigParameterList[index].LayoutName);
  DsLogger::DsLogError(Owner().Path(), fmt::format("DsLayoutChanger não tem layout em index {}.", index));
}

std::vector<std::string> DsLayoutChanger::GetLayoutNameList() const {
  std::vector<std::string> names;
  for (auto& layout : ConfigParameterList) names.push_back(layout.LayoutName);
  return names;
}

bool DsLayoutChanger::HasLayoutName(std::string_view name) const { return Find(name); }

std::optional<ConfigParameters> DsLayoutChanger::GetConfigParameterByLayoutName(std::string_view name) {
  if (auto* layout = Find(name)) {
    LayoutName = name;
    auto updated = *layout;
    std::erase_if(updated.ObjectParameterList, [this](auto& object) { return !CanUpdateObject(object); });
    return updated;
  }
  DsLogger::DsLogError(Owner().Path(), fmt::format("No layout name: {}", name));
  return {};
}

}
