/*
 * Tests the home screen's tabs and what lies on them: the scrolled list of games, the lock on hard
 * puzzles, the carousel and the calendar. Sample pages stand beside the real home tab, and their
 * mark, lock and loading come from fields of the fixture. A test changes a field and then taps, so
 * the order of the two matters.
 */
#include "drive/Finder.h"
#include "drive/Play.h"
#include "mirel/screens/home/HomeTab.h"
#include "mirel/screens/home/calendar/CalendarController.h"
#include "mirel/screens/home/picker/SelectModalityController.h"
#include "mirel/services/ads/Placements.h"
#include "mirel/widgets/controls/InfiniteScroll.h"
#include "mirel/widgets/header/HeaderController.h"
#include "mirel/widgets/tabs/TabScene.h"
#include "pelto/text/TextKeys.h"
#include "pelto/ui/TextController.h"
#include "tests/LoggedExceptions.h"

namespace Drive {

namespace {

using namespace Mirel;
using namespace Mirel::Tabs;

struct SamplePage : TabPage {
  TabPageIdentifier Identifier() const override { return Kind; }
  Task<> OnInit() override { return Load(); }

  TabPageIdentifier Kind{};
  std::function<Task<>()> Load;
};

// The real home tab, and two sample tabs beside it.
struct TabsTest : testing::Test {
  TabsTest() { Do({"home"}); }

  void AddTabs() {
    RegisterScenes({Home::HomeTab(),
                    {.Select = TabSelect::Shop,
                     .Name = "ShopTab",
                     .Icon = "bag",
                     .Title = TextKey::shop_tab,
                     .Page = Page("ShopPage", TabPageIdentifier::Shop),
                     .Banner = Ads::MirelBannerType::Shop,
                     .Mark = [this](auto&) { return Mark; }},
                    {.Select = TabSelect::Social,
                     .Name = "SocialTab",
                     .Icon = "people",
                     .Title = TextKey::tab_friends,
                     .Page = Page("FeedPage", TabPageIdentifier::Feed),
                     .IsLocked = [this](auto&) { return Locked; },
                     .LockedPage = Page("LockedPage", TabPageIdentifier::SocialLocked)}});
    // The tabs registered above show up only once the scene is loaded again.
    Scene().ReloadScene();
    Do({"frames 60", "see TabBar"});
  }

  Template<TabPage> Page(std::string name, TabPageIdentifier kind) {
    // The name and kind are copied, because the template is used long after this call has
    // returned.
    return [=, this](Builder& ui) -> TabPage& {
      auto& page = ui.Filling(name).Add<SamplePage>();
      page.Kind = kind;
      // Goes through the fixture's Load at each call, so a test can replace it after the pages
      // were registered.
      page.Load = [this] { return Load(); };
      return page;
    };
  }

  void Do(std::initializer_list<std::string> lines) {
    for (const auto& line : lines) ASSERT_TRUE(Game.Do(line)) << line;
  }
  TabScene& Scene() { return *Engine::Current().Tree.Root().FindBelow<TabScene>(); }

  Play Game{Arguments({"drive", "--size", "270x480"})};
  TabMark Mark = TabMark::Free;
  bool Locked = true;
  std::function<Task<>()> Load = [] { return Ready(); };
};

}

TEST_F(TabsTest, PagesComeWithTheirMarksLocksAndBanners) {
  for (auto* flag : {"Enabled", "BannerPuzzle.Enabled", "BannerShop.Enabled"})
    Do({fmt::format("config Ads.Banner.{} = true", flag)});
  // The banner settings are made before this restart, so the new run begins with them.
  Do({"restart", "home"});
  AddTabs();
  float headerTop = Finder::PixelOf(Scene().Header->Owner()).Y;
  Do({"see ShopTab/Free", "see SocialTab/Lock"});
  Mark = TabMark::None;
  Do({"tap ShopTab", "see ShopPage", "gone Picker", "gone ShopTab/Free"});
  // The shop has a banner and its header lies at a smaller Y than on the home tab. The social tab
  // names no banner, and there the header must be back at its first place.
  EXPECT_LT(Finder::PixelOf(Scene().Header->Owner()).Y, headerTop);

  Do({"tap SocialTab", "see LockedPage"});
  EXPECT_EQ(Finder::PixelOf(Scene().Header->Owner()).Y, headerTop);
  // Runs on by itself after Detach, and the frames of the next step carry it to its end.
  Scene().CheckPreviousTab().Detach();
  Do({"see ShopPage"});

  Locked = false;
  Do({"tap SocialTab", "see FeedPage", "gone SocialTab/Lock"});
  Do({"tap Gear", "tap MoreSettings", "wait Settings", "back", "see FeedPage"});
  // The first back leads to the home tab, and only the second asks about leaving.
  Do({"frames 30", "back", "see Cards", "frames 30", "back", "see QuitGameModal"});
}

TEST_F(TabsTest, TheGamesStayWhereTheyWereScrolledAfterAGame) {
  auto place = [] { return Finder::PixelOf(*Finder::Seen("rungle")).Y; };
  float top = place();
  Do({"drag 50%,80% 50%,60%", "frames 120"});
  float scrolled = place();
  // If the drag had hardly moved the list, the comparison after the game would prove nothing.
  ASSERT_GT(std::abs(scrolled - top), 20);
  Do({"open rungle", "solve", "wait PuzzleComplete", "home", "frames 120"});
  EXPECT_NEAR(place(), scrolled, 1);
}

TEST_F(TabsTest, OneChangeRunsAtATimeAndAFailedOneLetsGo) {
  AddTabs();
  // Keeps the shop's loading open while the second tab is tapped. That tap must be dropped, not
  // kept for later, so the shop is still showing after the load has ended.
  Completion<> loaded;
  Load = [&] { return loaded.Wait(); };
  Do({"tap ShopTab", "tap SocialTab"});
  loaded.Complete();
  Do({"frames 10", "see ShopPage", "gone LockedPage"});

  AllowException("no page");
  Load = []() -> Task<> { throw std::runtime_error("no page"); };
  // A page that fails to load leaves the old one in place. That the home tab then opens shows that
  // the failed change no longer blocks the next.
  Do({"allow no page", "tap SocialTab", "see ShopPage", "tap HomeTab", "see Cards"});
}

TEST_F(TabsTest, DevelopersOpenAHardPuzzleInSpiteOfItsLock) {
  Do({"tap sudoku", "see Hard"});
  Engine::Current().Tree.Root().FindBelow<Home::SelectModalityController>()->DebugLoadHardPuzzle();
  Do({"wait SudokuPuzzle"});
}

TEST_F(TabsTest, ACarouselLoopsAndComesToRestOnACard) {
  Builder layer(*Scene().PanelLayer);
  auto& carousel = InfiniteScroll::Add(layer, {600, 300}, {.CardWidth = 150});
  carousel.Init(0);

  std::string told;
  for (int index = 0; index < 4; index++)
    carousel.AddToList([&, index](Builder& ui) -> InfiniteScrollItem& {
      auto& button = Clickable(fmt::format("Card{}", index), ui.Button("Card", {.Width = 150}));
      auto& card = button.Owner().Add<InfiniteScrollItem>();
      card.SetupCardButton(button, nullptr, [&] { told += "!"; });
      card.OnFocus.Subscribe(card, [&, index] { told += std::to_string(index); });
      return card;
    });
  // The first Init ran on an empty list. This one starts the carousel on card 0 with its four
  // cards, which writes the "0".
  carousel.Init(0);

  // Card 3 lies next to card 0 because the carousel loops. The first tap only brings it into focus
  // and writes "3", and the second presses it and writes "!". No 1 or 2 comes between, so it
  // didn't pass through them.
  Do({"tap Card3", "frames 60", "tap Card3"});
  EXPECT_TRUE(carousel.TryGoToIndex(1));
  // Refused because the move to card 1 is still under way. So just "1" is added.
  EXPECT_FALSE(carousel.TryGoToIndex(2));
  Do({"frames 60"});
  EXPECT_EQ(told, "03!1");

  Do({"drag 70%,50% 40%,50%", "frames 180"});
  EXPECT_EQ(carousel.State(), CardState::Idle);
  // Wherever the drag ends, exactly one more focus is told, and it names the card at rest.
  EXPECT_EQ(told, "03!1" + std::to_string(carousel.CurrentIndex()));
}

TEST_F(TabsTest, TheDayBeforeTheFirstIsInTheMonthBefore) {
  auto& calendar = *Engine::Current().Tree.Root().FindBelow<Home::CalendarController>();
  auto step = [&](int delta) {
    calendar.ChangeDay(delta);
    Game.Seconds(1);
    return calendar.SelectedDay().DateUtc;
  };
  auto today = calendar.SelectedDay().DateUtc;
  // One step for each day of the month so far: on the 3rd, the steps reach the 2nd, the 1st and
  // the last day of the month before.
  for (int day = 1; day <= today.Day(); day++) EXPECT_EQ(step(-1), today.AddDays(-day));
  // Stepping forward out of the month before is expected to land on today, not on the 1st. On the
  // 16th that means the 16th.
  EXPECT_EQ(step(+1), today);
  EXPECT_EQ(step(+1), today);  // tomorrow can't be chosen
}

}
