/*
 * Makes an icon that can switch between a fixed set of looks. Add records one layout for each
 * look, and SetStyle later picks one by number.
 */
#include "mirel/widgets/controls/IconView.h"

#include "pelto/design/DsImage.h"
#include "pelto/design/DsLayoutChanger.h"

namespace Mirel {

IconView& IconView::Add(Builder& ui, float size) {
  auto& icon = ui.Icon("gear", size);
  // The order matters: SetStyle counts on it matching the values of IconStyleType.
  icon.Owner().Add<DsLayoutChanger>().Record({{"Settings", [&] { icon.SetSprite("gear"); }},
                                              {"Back", [&] { icon.SetSprite("back"); }},
                                              {"Share", [&] { icon.SetSprite("share"); }},
                                              {"Close", [&] { icon.SetSprite("close"); }},
                                              {"Hint", [&] { icon.SetSprite("bulb"); }},
                                              {"Next", [&] { icon.SetSprite("next"); }}});
  return icon.Owner().Add<IconView>();
}

void IconView::SetStyle(IconStyleType style) {
  // Unknown keeps the present icon. The other values are shifted down by one, so a style of value
  // 3 asks for layout 2.
  if (style != IconStyleType::Unknown) Find<DsLayoutChanger>()->ChangeTo(int(style) - 1);
}

}
