/*
 * Runs a bar of three tabs through clicks and checks which pages exist, which tab is selected and
 * in what order the pages are told. The pages and the provider write what happens into one shared
 * Story, and a page waits in OnInit while the Story holds an open completion for its name. That
 * lets a test stop a tab change halfway, look at it and then complete it or let it fail.
 */
#include "pelto/design/DesignSystemManager.h"
#include "pelto/tabs/BaseTabBarController.h"
#include "platform/frame/Engine.h"
#include "platform/log/Log.h"
#include "tests/LoggedExceptions.h"

namespace Pelto {

namespace {

struct Story : ITabPageContext {
  std::string Text;
  std::map<std::string, Completion<>> Loaded;  // pages wait for theirs
  void Tell(const std::string& what) { Text += (Text.empty() ? "" : ", ") + what; }
};

struct Page : TabPageController<Story> {
  explicit Page(std::string name) : Name(std::move(name)) {}
  std::string Name;

  Task<> OnInit() override {
    Context().Tell("load " + Name);
    // A page without an entry is loaded at once; one with an entry waits until the test completes
    // or fails it.
    auto loaded = Context().Loaded.find(Name);
    if (loaded != Context().Loaded.end()) co_await loaded->second.Wait();
  }
  Task<> OnShow() override { return Note("show "); }
  Task<> OnHide() override { return Note("hide "); }
  Task<> OnWillDestroy() override { return Note("end "); }
  Task<> Note(std::string what) {
    // Without a context there is no Story to write to, so the note is left out.
    if (BaseContext) Context().Tell(what + Name);
    co_return;
  }
};

struct Shop : BaseTabBarItemController {
  int Again = 0, Locked = 0;
  void OnSelectedTabClick() override { Again++; }
  void OnDisabledTabClick() override { Locked++; }
};

struct CountingBar : BaseTabBarController {
  int EndedChanges = 0;
  void ActiveTabChanged(const ActiveTab&) override { EndedChanges++; }
};

struct Tabs : testing::Test {
  struct Provider : Component, ITabPageContextProvider, ITabBarControllerListener {
    std::shared_ptr<Story> Told = std::make_shared<Story>();
    std::shared_ptr<ITabPageContext> GetContextForTabPage(BaseTabPageController&) override { return Told; }
    void OnActiveTabChanged(const ActiveTab&) override { Told->Tell("changed"); }
  };

  // The order of these members counts: Screen is a node of Running, Around sits on Screen, and
  // Told refers into Around.
  Engine Running;
  DesignSystemManager Design{ASSETS "/design"};
  Node& Screen = Running.Tree.Root().AddChild("Screen");
  Provider& Around = Screen.Add<Provider>();
  Story& Told = *Around.Told;
  CountingBar* Bar = nullptr;

  Tabs() {
    Screen.BuildBelow([&] {
      Builder ui(Screen);
      Bar = &Screen.Add<CountingBar>();
      Bar->TabPageParent = ui.Filling("Pages").Here;
      for (std::string name : {"home", "shop", "social"}) {
        auto& button = ui.Tab("home", name);
        auto& node = button.Owner();
        auto& item = name == "shop" ? node.Add<Shop>() : node.Add<BaseTabBarItemController>();
        item.TabButton = button;
        // The name is copied into the template, which is still called when this loop is long over.
        item.TabPageControllerTemplate = [name](Builder& page) -> Page& { return page.Filling(name).Add<Page>(name); };
        Bar->ItemControllers.emplace_back(item);
      }
    });
    Bar->Setup({.PageContexts = Around, .Listener = Around});
    Bar->ShowAndEnableTabs();
  }

  void Tap(int tab) { Bar->ItemControllers[size_t(tab)]->TabButton->Click(); }
  // Gives the pages that exist, then a mark for each tab: "home x.." is the page home with the
  // first of three tabs selected.
  std::string Seen() {
    std::string all;
    for (auto& page : Bar->TabPageParent->Children()) all += page->Name + " ";
    for (auto& item : Bar->ItemControllers) all += item->Selected() ? 'x' : '.';
    return all;
  }
  // Empties the Story as well, so each check covers only what came since the last.
  std::string Said() { return std::exchange(Told.Text, ""); }
};

}

TEST_F(Tabs, ShowOnePageAtATime) {
  Tap(0);
  EXPECT_EQ(Said(), "load home, show home, changed");
  EXPECT_EQ(Seen(), "home x..");
  Tap(1);
  EXPECT_EQ(Said(), "load shop, hide home, end home, show shop, changed");
  EXPECT_EQ(Seen(), "shop .x.");

  auto& shop = Bar->GetTab<Shop>();
  Tap(1);
  shop.ForceClick().Detach();
  // One click came from the tap on the selected tab, the other from ForceClick.
  EXPECT_EQ(shop.Again, 2);
  Bar->ForceUnselectTab().Detach();
  EXPECT_EQ(Said(), "hide shop, end shop, changed");
  EXPECT_EQ(Seen(), "...");

  shop.Disable();
  shop.ForceClick().Detach();
  // A forced click opens the page of a disabled tab too, but the tab doesn't count as selected.
  EXPECT_EQ(Seen(), "shop ...");

  Bar->ItemControllers[0]->TabPageControllerTemplate = {};
  auto nowhere = Bar->ItemControllers[0]->ForceClick();
  EXPECT_THROW(nowhere.await_resume(), std::logic_error);
  EXPECT_EQ(Seen(), "shop ...");
}

TEST_F(Tabs, TheLatestChangeWins) {
  Tap(0);
  Told.Loaded = {{"shop", {}}, {"social", {}}};
  Said();
  Tap(1);
  // The new page exists while it loads, but home stays selected until it is ready.
  EXPECT_EQ(Seen(), "home shop x..");
  Tap(2);
  EXPECT_EQ(Said(), "load shop, end shop, load social");
  EXPECT_EQ(Seen(), "home social x..");

  Told.Loaded["shop"].Complete();  // nobody wants it any more
  EXPECT_EQ(Seen(), "home social x..");
  Told.Loaded["social"].Complete();
  EXPECT_EQ(Seen(), "social ..x");
  EXPECT_FALSE(Bar->ChangingTab());
  EXPECT_EQ(Said(), "hide home, end home, show social, changed");
  // These are home and social; the overtaken change to shop doesn't count.
  EXPECT_EQ(Bar->EndedChanges, 2);
}

TEST_F(Tabs, APageThatCantLoadChangesNothing) {
  AllowException("no network");
  Tap(0);
  Told.Loaded = {{"shop", {}}};
  std::vector<std::string> logged;
  auto before = Log::ListenWith([&](LogType, std::string_view text) { logged.emplace_back(text); });
  Tap(1);
  Told.Loaded["shop"].Fail(std::make_exception_ptr(std::runtime_error("no network")));
  Log::ListenWith(before);
  EXPECT_EQ(logged.size(), 1);
  EXPECT_EQ(Seen(), "home x..");
  EXPECT_FALSE(Bar->ChangingTab());
  // Unlike an overtaken change, one that failed does count as ended.
  EXPECT_EQ(Bar->EndedChanges, 2);

  Told.Loaded.clear();
  Tap(1);
  EXPECT_EQ(Seen(), "shop .x.");
}

}
