/*
 * Puts the gallery's screen together: a header, and below it a body with one tab per page. PageOf
 * wraps each build function in a template that adds an intro and a controller, and the tab bar
 * gets these templates in the order of the table.
 */
#include "drive/gallery/Gallery.h"
#include "pelto/animation/Kinorations.h"
#include "pelto/ui/ProgressBar.h"

namespace Drive {

namespace {

void Header(Builder& ui) {
  auto row = ui.Row({.Height = 88, .Spacing = 10, .Padding = Margins::Of(22, 0), .Stretch = false});
  // The values in the header are fixed samples and don't follow the game.
  row.Pill("flame", "12");
  auto level = row.Pill("star", "Lv 7");
  level.Progress("xp", 0.64f, {67, 9});
  row.Gap();
  row.Pill("coin", "1,240");
  row.Round("gear");
}

class Sheet : public BaseTabPageController {
  // Ends when the intro is over or has been interrupted, so a quick change of tabs doesn't leave
  // it waiting.
  Task<> OnShow() override { co_await Find<Kinorator>()->PlayAnimation(KinorationPreset::Intro).OrInterrupted(); }
};

Template<BaseTabPageController> PageOf(void (*build)(Builder&)) {
  // The function pointer is copied, as the template is used after PageOf has returned.
  return [build](Builder& ui) -> BaseTabPageController& {
    auto sheet = ui.Filling("Page");
    build(sheet);
    // Gives the page the Kinorator that Sheet looks for when it is shown.
    sheet.Animated({.Intro = RiseIn(0.25f, 24)});
    return sheet.Add<Sheet>();
  };
}

}

const Template<PlainTabBar> GalleryTemplate = [](Builder& ui) -> PlainTabBar& {
  auto screen = ui.Filling("Gallery");
  screen.Add<Column>(Column::Options{.ExpandWidth = true});
  Header(screen);

  struct {
    const char *Icon, *Title;
    void (*Build)(Builder&);
  } pages[] = {{"home", "Today", BuildTodayPage},      {"gear", "Controls", BuildControlsPage},
               {"shuffle", "Motion", BuildMotionPage}, {"party", "Effects", BuildEffectsPage},
               {"list", "Lists", BuildListsPage},      {"chat", "Board", BuildBoardPage}};
  std::vector<TabDesign> tabs;
  for (auto& [icon, title, build] : pages) tabs.push_back({icon, title, PageOf(build)});
  return screen.Child("Body", {.Grow = 1}).Tabs(tabs);
};

}
