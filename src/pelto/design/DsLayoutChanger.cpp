/*
 * Records what each layout's function sets in a subtree, and later switches between the results.
 * Record saves the settings as built, then runs each function, keeps the values it set and
 * restores the subtree before the next one. The results become parallel lists in layouts_, from
 * which ChangeTo applies one, so the functions don't run again.
 */
#include "pelto/design/DsLayoutChanger.h"

#include "pelto/design/DsLogger.h"
#include "platform/object/SetterLog.h"

namespace Pelto {

namespace {

struct Setting {
  Ref<Node> Obj;
  std::shared_ptr<const DsLayoutParamBase> AsBuilt;
  std::vector<std::shared_ptr<const DsLayoutParamBase>> InLayouts;  // null where the layout does not set it
};

// Stops at a nested changer, which manages its own descendants.
void SaveBelow(Node& node, const Node& top, std::vector<Setting>& all) {
  for (auto& param : DsLayoutParamBase::SaveAll(node)) all.push_back({.Obj = node, .AsBuilt = param});
  // The nested changer's own node is already saved here, with the name of its current layout, so
  // an outer layout can switch it.
  if (&node != &top && node.Find<DsLayoutChanger>()) return;
  for (auto& child : node.Children()) SaveBelow(*child, top, all);
}

// Adds one entry to each setting's InLayouts, and leaves the subtree as it was built.
void RecordLayout(const std::function<void()>& make, std::vector<Setting>& settings) {
  SetterLog log;
  make();
  for (auto& [node, asBuilt, inLayouts] : settings) {
    // The log is needed for a setter that was given the value already there, which a comparison
    // can't show.
    bool set = !asBuilt->IsCurrent() || asBuilt->WasSet(log);
    inLayouts.push_back(set ? asBuilt->SaveAgain() : nullptr);
  }
  // Starts only after all values are read, because undoing one setting can alter another: a
  // button's preset, for example, also styles its face.
  for (auto& setting : settings)
    if (!setting.AsBuilt->IsCurrent()) setting.AsBuilt->UpdateParam();
}

// A nested changer applies its layout again even if the name is the same: code may have changed its nodes.
bool NeedsUpdate(const DsLayoutParamBase& param) {
  return param.ValidParam() && (param.Find(typeid(DsLayoutParamDsLayoutChanger)) || !param.IsCurrent());
}

}

void DsLayoutChanger::Record(const std::vector<NamedLayout>& layouts) {
  std::vector<Setting> settings;
  SaveBelow(Owner(), Owner(), settings);

  for (auto& layout : layouts) RecordLayout(layout.Make, settings);
  // With three layouts, a setting with three nulls is dropped and stays free for other code. One
  // with two nulls is kept, and gets its as-built value in those two layouts.
  std::erase_if(settings,
                [](auto& it) { return std::ranges::count(it.InLayouts, nullptr) == std::ssize(it.InLayouts); });

  for (std::size_t i = 0; i < layouts.size(); i++) {
    auto& list = layouts_.emplace_back(layouts[i].Name).ObjectParameterList;
    for (auto& [node, asBuilt, inLayouts] : settings) {
      // SaveBelow lists a node's settings one after another, so comparing with the last entry is
      // enough to group them.
      if (list.empty() || !(list.back().Obj == node)) list.push_back({.Obj = node});
      list.back().Params.push_back(inLayouts[i] ? inLayouts[i] : asBuilt);
    }
  }
  if (!layouts.empty()) ChangeTo(layouts.front().Name);
}

// If several ancestors have a DsLayoutIgnore, the nearest one decides.
bool DsLayoutChanger::CanUpdateObject(const ObjectParameter& object) const {
  auto* obj = object.Obj.Get();
  for (auto* at = obj; at; at = at->Parent()) {
    if (auto* ignore = at->Find<DsLayoutIgnore>()) return at == obj ? !ignore->IgnoreSelf : !ignore->IgnoreChildren;
    if (at == &Owner()) break;
  }
  return obj;
}

const ConfigParameters* DsLayoutChanger::Find(std::string_view name) const {
  auto found = std::ranges::find(layouts_, name, &ConfigParameters::LayoutName);
  return found == layouts_.end() ? nullptr : &*found;
}

void DsLayoutChanger::ChangeTo(std::string_view name) {
  SetterLog::Note(this);
  layoutName_ = name;
  auto* layout = Find(name);
  if (!layout) return DsLogger::Unknown("layout", fmt::format("{}: {}", Owner().Path(), name));

  // Parents come before their children, and each setting is compared just before it is applied. So
  // if a button's preset changes its face, the face's own setting is still put right afterwards.
  for (auto& object : layout->ObjectParameterList)
    if (CanUpdateObject(object))
      for (auto& param : object.Params)
        if (NeedsUpdate(*param)) param->UpdateParam();
}

void DsLayoutChanger::ChangeTo(int index) {
  if (index >= 0 && index < std::ssize(layouts_)) return ChangeTo(layouts_[index].LayoutName);
  DsLogger::DsLogError(Owner().Path(), fmt::format("DsLayoutChanger não tem layout em index {}.", index));
}

std::vector<std::string> DsLayoutChanger::GetLayoutNameList() const {
  std::vector<std::string> names;
  for (auto& layout : layouts_) names.push_back(layout.LayoutName);
  return names;
}

bool DsLayoutChanger::HasLayoutName(std::string_view name) const { return Find(name); }

std::optional<ConfigParameters> DsLayoutChanger::GetConfigParameterByLayoutName(std::string_view name) {
  if (auto* layout = Find(name)) {
    layoutName_ = name;
    auto updated = *layout;
    // Filters a copy, so the stored layout still has these nodes if their DsLayoutIgnore changes
    // later.
    std::erase_if(updated.ObjectParameterList, [this](auto& object) { return !CanUpdateObject(object); });
    return updated;
  }
  DsLogger::DsLogError(Owner().Path(), fmt::format("No layout name: {}", name));
  return {};
}

}
