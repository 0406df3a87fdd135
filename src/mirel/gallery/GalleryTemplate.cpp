/*
 * Builds the gallery's tree: a header with sample values, a body that takes the spare height, and
 * a bar of tabs. One table ties an icon and a title to a build function, and the loop records the
 * resulting tab and content as a pair in Gallery::Pages.
 */
#include "mirel/gallery/Gallery.h"
#include "pelto/design/DsButton.h"
#include "pelto/ui/ProgressBar.h"

namespace Mirel {

namespace {

void Header(Builder& ui) {
  auto row = ui.Row({.Height = 88, .Spacing = 10, .Padding = Margins::Of(22, 0), .Stretch = false});
  row.Pill("flame", "12");
  auto level = row.Pill("star", "Lv 7");
  level.Progress("xp", 0.64f, {67, 9});
  row.Gap();
  row.Pill("coin", "1,240");
  row.Round("gear");
}

}

const Template<Gallery> GalleryTemplate = [](Builder& ui) -> Gallery& {
  auto page = ui.Filling("Gallery");
  auto& gallery = page.Add<Gallery>();
  page.Add<Column>(Column::Options{.ExpandWidth = true});
  Header(page);
  auto body = page.Child("Body", {.Grow = 1});
  auto bar = page.Row({.Height = 98}).Boxed("bar");

  struct {
    const char *Icon, *Title;
    void (*Build)(Builder&);
  } pages[] = {{"home", "Today", BuildTodayPage},
               {"gear", "Controls", BuildControlsPage},
               {"shuffle", "Motion", BuildMotionPage},
               {"chat", "Board", BuildBoardPage}};
  for (auto& [icon, title, build] : pages) {
    // The contents all fill the same body, so they would overlap if Gallery::Open left more than
    // one active.
    auto content = body.Filling(title);
    build(content);
    gallery.Pages.push_back({bar.Tab(icon, title), content.Here});
  }
  return gallery;
};

}
