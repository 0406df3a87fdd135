/*
 * Turns a page into text nodes and keeps the pages shown so far as a stack, with the visible one
 * on top. Show pushes and GoBack pops, and both then call Rebuild, which replaces the whole node
 * tree. A clicked link comes back as the number of its span, which Write turns into an address and
 * emits through LinkClicked.
 */
#include "mirel/widgets/pages/WebViewController.h"

#include "mirel/widgets/controls/TextHyperlinkController.h"
#include "mirel/widgets/controls/Verbatim.h"
#include "pelto/ui/TextController.h"

namespace Mirel::Pages {

namespace {

std::string LinkColor() {
  auto color = DsColorComponent("brand").GetColor();
  // Maps a part from 0 to 1 onto 0 to 255: 0.5 gives 127.5, which rounds to 128 and is printed as
  // 80.
  auto byte = [](float part) { return std::lround(part * 255); };
  return fmt::format("#{:02X}{:02X}{:02X}", byte(color.R), byte(color.G), byte(color.B));
}

// A link is named by the number of its span, so that nothing in the page is read as markup.
std::string MarkupOf(const std::vector<WebPage::Span>& spans) {
  std::string markup;
  for (std::size_t index = 0; index < spans.size(); ++index) {
    auto& span = spans[index];
    // Verbatim handles the page's text before the tags are put around it, so the tags added below
    // still work as markup.
    auto text = Verbatim(span.Text);
    if (span.Bold) text = fmt::format("<b>{}</b>", text);
    if (span.Italic) text = fmt::format("<i>{}</i>", text);
    // The number counts all spans, not just links: in plain, link, plain the link is 1, which is
    // also its position in the copy that Write keeps.
    if (!span.Link.empty()) text = fmt::format("<link={}><color={}><u>{}</u></color></link>", index, LinkColor(), text);
    markup += text;
  }
  return markup;
}

}

WebViewController& WebViewController::Add(Builder& column) {
  return column.Column({.Grow = 1}).Named("WebView").Add<WebViewController>();
}

void WebViewController::Show(WebPage page) {
  history_.push_back(std::move(page));
  Rebuild();
}

bool WebViewController::GoBack() {
  // One page has to stay, because Rebuild calls back() on the history, which is not allowed on an
  // empty vector.
  if (!CanGoBack()) return false;
  history_.pop_back();
  Rebuild();
  return true;
}

void WebViewController::Rebuild() {
  if (page_) page_->Destroy();
  auto page = Builder(Owner()).Column({.Grow = 1});
  page_ = page.Here;
  auto column = page.Scrolling({.Grow = 1, .Spacing = 8, .Padding = {.Bottom = 16}, .Members = Align::Left});
  for (auto& block : history_.back().Blocks) AddBlock(column, block);
}

void WebViewController::AddBlock(Builder& column, const WebPage::Block& block) {
  constexpr float Indent = 30;
  switch (block.Kind) {
    case WebPage::Kind::Title: return Write(column, "title", block);
    case WebPage::Kind::Paragraph: return Write(column, "body", block);
    case WebPage::Kind::Heading: column.Child("Gap", {.Height = 6}); return Write(column, "strong", block);
    case WebPage::Kind::ListItem: {
      // The marker fills the indent just left of the text: at depth 1 the marker starts at 0 and
      // the text at 30, at depth 3 they start at 60 and 90. A depth of 0 is laid out like 1.
      auto item = column.Column(
          {.Padding = {.Left = Indent * float(std::max(block.Depth, 1))}, .Members = Align::Left, .Stretch = false});
      Write(item, "body", block);
      auto marker =
          item.Pinned("Marker", Anchors::At(0, 1), {Indent, 29}, {Indent * float(std::max(block.Depth - 1, 0)), 0});
      marker.Add<DsText>("body", block.Marker).SetTextAlignmentOptions(Alignment::MiddleLeft);
    }
  }
}

void WebViewController::Write(Builder& parent, std::string_view style, const WebPage::Block& block) {
  auto& label = parent.Text(style, MarkupOf(block.Spans), {.Align = HorizontalAlignment::Left});
  // The callback owns a copy of the spans, because `block` refers into history_, where a later
  // push or pop can move or destroy it.
  label.Owner().Add<TextHyperlinkController>().Init(
      [this, spans = block.Spans](const std::string& index) { LinkClicked.Emit(spans.at(std::stoul(index)).Link); });
}

}
