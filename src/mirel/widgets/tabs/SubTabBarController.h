#pragma once
#include "mirel/widgets/tabs/Tab.h"
#include "pelto/tabs/BaseTabBarController.h"

namespace Mirel::Tabs {

struct SubTab {
  std::string_view Name;  // the name of the button's node
  std::string_view Icon;
  TextKey Title{};
  Template<TabPage> Page;
  std::string_view DotColor = "ok";
};

// The pages are numbered from 0, in the order of the template.
class SubTabBarController : public BaseTabBarController {
public:
  static SubTabBarController& Add(Builder& ui, const std::vector<SubTab>&);

  void Init(TabScene&);  // opens no page yet
  Task<> Open(std::size_t index) { return ItemControllers.at(index)->ForceClick(); }
  void ShowDot(std::size_t index, bool shown) { dots_.at(index)->SetActive(shown); }

  Ref<Node> Buttons;

protected:
  void TabClicked(BaseTabBarItemController&, bool forced) override;

private:
  void AddButton(Builder& row, const SubTab&);

  std::vector<Ref<Node>> dots_;
  Ref<TabScene> scene_;
};

}
