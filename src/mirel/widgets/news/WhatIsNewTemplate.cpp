/*
 * Builds the node trees of the news dialog and of a single card, and hands the nodes to the fields
 * of their controllers. Both templates add the controller to the panel first and set its
 * references while they build the children. The dialog's template makes no cards;
 * WhatIsNewModalController::Init places them below CardsParent.
 */
#include "mirel/widgets/dialogs/DialogPanel.h"
#include "mirel/widgets/images/LazyImageController.h"
#include "mirel/widgets/news/WhatIsNewCardController.h"
#include "mirel/widgets/news/WhatIsNewModalController.h"
#include "pelto/design/DsImageSolid.h"
#include "pelto/text/TextKeys.h"
#include "pelto/ui/TextController.h"
#include "platform/ui/Mask.h"

namespace Mirel::News {

// The pictures are three times as wide as they are high.
static Images::LazyImageController& Picture(Builder& card) {
  auto frame = card.Child("Frame", {.Height = 154}).Boxed("picture");
  frame.Add<Mask>(17);
  frame.Icon("news", 56, "faint");
  auto picture = frame.Filling("Picture");
  auto& lazy = picture.Add<Images::LazyImageController>();
  lazy.Image = picture.Add<Image>();
  // The image takes the exact size of the frame, so a picture with other proportions is stretched.
  lazy.Image->PreserveAspect = false;
  return lazy;
}

const Template<WhatIsNewCardController> WhatIsNewCardTemplate = [](Builder& ui) -> WhatIsNewCardController& {
  auto panel = ui.Panel("card", {.Spacing = 10, .Padding = Margins::Of(10, 10)}).Named("NewsCard");
  auto& card = panel.Add<WhatIsNewCardController>();
  card.Image = Picture(panel);

  auto foot = panel.Row({.Spacing = 12, .Padding = {.Left = 8, .Right = 6, .Bottom = 4}, .Stretch = false});
  auto lines = foot.Column({.Width = 0, .Grow = 1, .Spacing = 4, .Members = Align::Left, .Stretch = false});
  auto tag = lines.Row({.Padding = Margins::Of(10, 3), .Stretch = false}).Boxed("tag-wash");
  // Boxed has already put the background on the row's node, so it is looked up there. The result
  // is dereferenced at once, so the row can't do without its box.
  card.Tag = *tag.Here.Find<DsImageSolid>();
  card.TagText = tag.Text("tag", "");
  card.Title = lines.Text("strong", "");
  card.ActionButton = Clickable("Read", foot.Round("next"));
  return card;
};

const Template<WhatIsNewModalController> WhatIsNewModalTemplate = [](Builder& ui) -> WhatIsNewModalController& {
  auto panel = Dialogs::TallDialogPanel(ui);
  auto& dialog = panel.Add<WhatIsNewModalController>();
  auto bar = panel.Row({.Height = 49, .Stretch = false});
  bar.Text("heading", TextKey::modal_whatsnew_title, {.Align = HorizontalAlignment::Left, .Grow = 1});
  dialog.CloseButton = Clickable("Close", bar.Round("close"), {Key::Escape});

  // This column and the one for the empty notice both claim the remaining height with Grow = 1.
  // Init keeps just one of them active, so they don't have to share it.
  auto list = panel.Column({.Grow = 1});
  dialog.List = list.Here;
  dialog.CardsParent = list.Scrolling({.Grow = 1, .Spacing = 12}).Here;

  auto empty = panel.Column({.Grow = 1, .Spacing = 14});
  Dialogs::DialogIcon::Add(empty, "news", "brand");
  empty.Text("body", TextKey::whatsnew_no_news);
  dialog.NoNews = empty.Here;
  return dialog;
};

}
