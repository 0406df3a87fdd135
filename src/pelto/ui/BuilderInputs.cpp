/*
 * Builds the two input controls, a slider and a text field, from boxes and labels. In both, the
 * parts come first and the control is added last, because it takes references to them.
 */
#include "pelto/design/DsText.h"
#include "pelto/ui/Builder.h"
#include "platform/ui/Mask.h"
#include "platform/ui/Slider.h"
#include "platform/ui/TextField.h"

namespace Pelto {

Slider& Builder::Slide(const Room& room) {
  constexpr float Handle = 34, Bar = 9;
  // The height is fixed by the handle; the Height in `room` is not used.
  auto slider = Child("Slider", {room.Width, Handle, room.Grow}).Boxed("clear");  // catches presses beside the bar

  auto bar = slider.Filling("Bar").Boxed("track", "brand-wash");
  // Both anchors lie at half the height, so the bar is as wide as the slider and its size delta
  // alone makes it 9 high.
  bar.Here.Place.SetAnchors({{0, 0.5f}, {1, 0.5f}});
  bar.Here.Place.SetSizeDelta({0, Bar});
  auto fill = bar.Filling("Fill").Boxed("track", "brand");
  auto handle = slider.Child("Handle").Boxed("handle");
  handle.Here.Place.SetSizeDelta({Handle, Handle});
  return slider.Add<Slider>(handle.Here, fill.Here);
}

TextField& Builder::Field(const Words& hint, const Room& room) {
  constexpr float Height = 62, Margin = 18;
  auto field = Child("Field", {room.Width, room.Height > 0 ? room.Height : Height, room.Grow}).Boxed("field");
  field.Add<Mask>(18);

  auto write = [&](const char* name, const char* color, const Words& words) -> DsText& {
    auto& text = field.Filling(name).Add<DsText>("strong", words);
    // Leaves 18 at both sides: in a field 300 wide the text has 264.
    text.Place().SetSizeDelta({-2 * Margin, 0});
    text.SetColor(color);
    text.SetTextAlignmentOptions(Alignment::MiddleLeft);
    return text;
  };
  auto selection = field.Pinned("Selection", Anchors::At(0, 0.5f), {0, 36}, {Margin, 0}).Boxed("plain", "brand-wash");
  auto& shown = write("Hint", "faint", hint);
  auto& typed = write("Text", "ink", "");
  // The caret is a child of the typed text, so its position is measured from where that text
  // starts.
  auto caret = Builder(typed.Owner()).Pinned("Caret", Anchors::At(0, 0.5f), {2.5f, 30}).Boxed("caret");
  return field.Add<TextField>(typed, shown, caret.Here, selection.Here);
}

}
