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

// What a tab's button says about its page. Dot: something there waits for the player. News: a green dot, less urgent.
enum class TabMark { None, Dot, News, Free };

struct TabPageContext : ITabPageContext {
  Ref<TabScene> Scene;
};

// A page of the tab scene, or a page within one. It is built anew at every visit.
class TabPage : public TabPageController<TabPageContext> {
public:
  virtual TabPageIdentifier Identifier() const = 0;
  virtual void OnBackClick();  // goes to the home tab

protected:
  TabScene& Scene() const;  // from OnInit on
};

// All that the tab scene knows of one tab. The folder of the page makes it, and `app/Scenes.cpp` lists it.
struct Tab {
  TabSelect Select{};
  std::string_view Name;  // of its button's node
  std::string_view Icon;
  TextKey Title{};
  Template<TabPage> Page;

  std::optional<Ads::MirelBannerType> Banner;
  std::function<TabMark(IGenericSceneManager&)> Mark;
  std::function<bool(IGenericSceneManager&)> IsLocked;
  Template<TabPage> LockedPage;  // opens in place of Page, without a banner, while the tab is locked

  std::function<bool(IGenericSceneManager&)> IsOffered;  // the bar lacks a tab for which this is false
};

}
