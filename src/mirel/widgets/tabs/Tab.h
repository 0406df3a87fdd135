#pragma once
#include <functional>
#include <optional>

#include "mirel/services/Mirel.h"
#include "mirel/services/values/TabPageIdentifier.h"
#include "pelto/tabs/BaseTabPageController.h"
#include "pelto/text/TextKey.h"
#include "pelto/ui/Template.h"

namespace Mirel {
class IGenericSceneManager;
}
namespace Mirel::Ads {
enum class MirelBannerType;
}

namespace Mirel::Tabs {

class TabScene;

enum class TabSelect { Home = 0, Stickers = 1, Shop = 3, Social = 4 };

// Dot means that something waits for the player. News is a green dot for something less urgent.
enum class TabMark { None, Dot, News, Free };

struct TabPageContext : ITabPageContext {
  Ref<TabScene> Scene;
};

// A page of the tab scene, or a page within a tab. It is created anew at each visit.
class TabPage : public TabPageController<TabPageContext> {
public:
  virtual TabPageIdentifier Identifier() const = 0;
  virtual void OnBackClick();  // goes to the home tab

protected:
  TabScene& Scene() const;  // can be used from OnInit on
};

// A tab is defined in the folder of its page, and listed in `app/Scenes.cpp`.
struct Tab {
  TabSelect Select{};
  std::string_view Name;  // the name of the button's node
  std::string_view Icon;
  TextKey Title{};
  Template<TabPage> Page;

  std::optional<Ads::MirelBannerType> Banner;
  std::function<TabMark(IGenericSceneManager&)> Mark;
  std::function<bool(IGenericSceneManager&)> IsLocked;
  Template<TabPage> LockedPage;  // replaces Page while the tab is locked, and has no banner

  std::function<bool(IGenericSceneManager&)> IsOffered;  // if it returns false, the bar leaves the tab out
};

}
