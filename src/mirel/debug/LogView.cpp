/*
 * Builds and drives a console card with a scrolling text, chips to copy and share, and a slider
 * for the font size. The owner of a LogView passes markup to Show() and sets `Lines`, which
 * supplies the plain lines for the chips. The slider calls SetFontSize(), which shows the stored
 * markup again in the new size.
 */
#include "mirel/debug/LogView.h"

#include <fmt/ranges.h>

#include "mirel/debug/DebugPanel.h"
#include "mirel/debug/DebugService.h"
#include "platform/device/Clipboard.h"
#include "platform/ui/ScrollView.h"
#include "platform/ui/Slider.h"

namespace Mirel::Debug {

static void AddSizeSlider(Builder& column, LogView& view) {
  auto row = column.Row({.Height = 36, .Spacing = 16, .Padding = Margins::Of(12, 0), .Stretch = false});
  auto& slider = row.Slide({.Grow = 1});
  view.Parts.FontSizeLabel = row.Text("small", "", {.Width = 30});
  slider.Owner().Name = "FontSizeSlider";
  // The slider counts from the smallest size: its range is 36 - 10 = 26, and the default size of
  // 24 is at 14.
  slider.SetMax(LogView::LargestFontSize - LogView::SmallestFontSize);
  slider.OnValueChanged.Subscribe(view,
                                  [&view](float value) { view.SetFontSize(LogView::SmallestFontSize + int(value)); });
  slider.SetValue(LogView::DefaultFontSize - LogView::SmallestFontSize);
}

Template<LogView> LogViewTemplate(DebugService& debug, std::string fileKind) {
  return [&debug, fileKind](Builder& ui) -> LogView& {
    auto column = ui.Panel("card", {.Height = 440, .Spacing = 9, .Padding = Margins::Of(14, 14)}).Named("Console");
    auto& view = column.Add<LogView>();
    auto buttons = column.Row({.Spacing = 9, .Stretch = false});
    view.Parts.Buttons = buttons.Here;
    // `Lines` is called at the click, so the copy has the lines of that moment. It must be set by
    // then, because calling an empty std::function throws.
    AddChip(buttons, "Copy", "Copy").SetClick([&view] {
      Clipboard::Copy(fmt::to_string(fmt::join(view.Lines(), "\n")));
    });
    AddChip(buttons, "Share", "Share").SetClick([&, fileKind] { debug.ShareLines(fileKind, view.Lines()); });

    auto list = column.Scrolling({.Height = 0, .Grow = 1});
    view.Parts.Text = list.Text("plain", "", {.Color = "ink", .Align = HorizontalAlignment::Left});
    view.Parts.Text->Owner().Name = "Log";
    AddSizeSlider(column, view);
    return view;
  };
}

Builder AddConsoleArea(Builder& page) {
  auto area = page.Pinned("ConsoleArea", Anchors::At(0.5f, 1), {584, 440}, {0, -34});
  area.Add<Column>(Column::Options{.ExpandWidth = true});
  return area;
}

void LogView::Show(std::string markup) {
  // Kept without the size tag, so that SetFontSize() can wrap the same markup again.
  markup_ = std::move(markup);
  Parts.Text->SetText(fmt::format("<size={}>{}</size>", fontSize_, markup_));
}

void LogView::ScrollToEnd() {
  // The layout must know the height of the new text before the scroll position is set, or the end
  // would be that of the old text.
  Layout::Update();
  Parts.Text->FindAbove<ScrollView>()->SetNormalizedPosition({0, 0});
}

void LogView::SetFontSize(int size) {
  fontSize_ = size;
  Parts.FontSizeLabel->SetText(std::to_string(size));
  Show(markup_);
}

}
