/*
 * Turns HTML into a flat list of text blocks with styled spans. Read lets Gumbo parse the text
 * into a tree, and a Reader walks it depth first. What an element means for its descendants
 * travels down in a Context that is passed by value, while the pending gap, the pending marker and
 * the open block are state of the Reader. AddText joins the two when it meets a letter.
 */
#include "mirel/services/pages/WebPage.h"

#include <span>

#include <curl/curl.h>
#include <gumbo.h>

namespace Mirel::Pages {

namespace {

using Kind = WebPage::Kind;

// Returns the absolute address of a link, or an empty text if it is no address.
std::string Resolve(const std::string& base, const std::string& link) {
  std::unique_ptr<CURLU, decltype(&curl_url_cleanup)> url(curl_url(), curl_url_cleanup);
  char* resolved = nullptr;
  // Each curl call returns zero on success, so the first failure ends the chain. The base has to
  // be set first, because curl resolves a relative link against the address already in the handle:
  // "b" on the page "/help/a" becomes "/help/b".
  if (link.starts_with("mailto:") || curl_url_set(url.get(), CURLUPART_URL, base.c_str(), 0) ||
      curl_url_set(url.get(), CURLUPART_URL, link.c_str(), 0) || curl_url_get(url.get(), CURLUPART_URL, &resolved, 0))
    return {};
  // The text belongs to curl and must be freed with curl_free. The return value is copied from it
  // before that happens.
  std::unique_ptr<char, decltype(&curl_free)> owned(resolved, curl_free);
  return resolved;
}

// A block is added with its first letter, so that none is empty.
class Reader {
public:
  explicit Reader(std::string address) : address_(std::move(address)) {}

  struct Context {
    WebPage::Kind Kind = Kind::Paragraph;
    int Depth = 0;
    int* ItemCount = nullptr;  // counts the items of a numbered list
    WebPage::Span Style;
  };

  void Visit(const GumboNode& node, Context context) {
    if (node.type == GUMBO_NODE_TEXT || node.type == GUMBO_NODE_WHITESPACE) AddText(node.v.text.text, context);
    if (node.type == GUMBO_NODE_ELEMENT) VisitElement(node.v.element, std::move(context));
  }

  WebPage Page;

private:
  void VisitElement(const GumboElement& element, Context context) {
    // Each list has its own counter, so a list nested in item 2 doesn't disturb the outer one,
    // which goes on with "3.". The children's contexts point to this variable, which is fine
    // because they are visited before the method returns.
    int itemCount = 0;
    switch (element.tag) {
      case GUMBO_TAG_HEAD:
      case GUMBO_TAG_SCRIPT:
      case GUMBO_TAG_STYLE: return;
      // A line break replaces a blank that is already waiting, and blanks after it don't replace
      // it. Several breaks in a row still give one "\n".
      case GUMBO_TAG_BR: gap_ = "\n"; return;
      case GUMBO_TAG_B:
      case GUMBO_TAG_STRONG: context.Style.Bold = true; return VisitChildren(element, context);
      case GUMBO_TAG_I:
      case GUMBO_TAG_EM: context.Style.Italic = true; return VisitChildren(element, context);
      case GUMBO_TAG_A: context.Style.Link = LinkOf(element); return VisitChildren(element, context);
      case GUMBO_TAG_H1: context.Kind = Kind::Title; break;
      case GUMBO_TAG_H2:
      case GUMBO_TAG_H3:
      case GUMBO_TAG_H4: context.Kind = Kind::Heading; break;
      case GUMBO_TAG_UL:
      case GUMBO_TAG_OL:
        context.Depth++;
        context.ItemCount = element.tag == GUMBO_TAG_OL ? &itemCount : nullptr;
        break;
      case GUMBO_TAG_LI:
        context.Kind = Kind::ListItem;
        // The marker waits for the item's first letter. If an item holds two paragraphs, the first
        // gets "1." and the second gets an empty marker, though both are of the kind ListItem.
        marker_ = context.ItemCount ? std::to_string(++*context.ItemCount) + "." : "•";
        break;
      case GUMBO_TAG_P:
      case GUMBO_TAG_DIV:
      case GUMBO_TAG_TR: break;
      default: return VisitChildren(element, context);
    }
    // The block is closed on both sides, so that text before, inside and after the element lands
    // in different blocks. Inline elements have returned above and leave the block open.
    inBlock_ = false;
    VisitChildren(element, context);
    inBlock_ = false;
  }

  void VisitChildren(const GumboElement& element, const Context& context) {
    for (void* child : std::span(element.children.data, element.children.length))
      Visit(*static_cast<const GumboNode*>(child), context);
  }

  std::string LinkOf(const GumboElement& element) const {
    auto* href = gumbo_get_attribute(&element.attributes, "href");
    return href ? Resolve(address_, href->value) : "";
  }

  // Several blanks and line breaks in a row become one blank. Those at the ends of a block are dropped.
  void AddText(std::string_view text, const Context& context) {
    WebPage::Span* span = nullptr;
    for (char sign : text) {
      if (std::string_view(" \t\r\n\f").contains(sign)) {
        if (gap_.empty()) gap_ = " ";
        continue;
      }
      // Only the first letter after a closed block gets here with false. The exchange opens the
      // block and uses up the marker at once.
      if (!std::exchange(inBlock_, true))
        Page.Blocks.push_back({context.Kind, context.Depth, std::exchange(marker_, {})});

      auto& spans = Page.Blocks.back().Spans;
      // A gap between two text nodes becomes a span without style, so "a <b>b</b>" gives "a", " "
      // and a bold "b". In a new block there are no spans yet, and the gap is dropped.
      if (!span && !spans.empty() && !gap_.empty()) spans.push_back({.Text = gap_});
      if (span) span->Text += gap_;
      // The pointer stays valid for the rest of the call, because no further span or block is
      // added once it is set.
      if (!span) span = &spans.emplace_back(context.Style);
      span->Text += sign;
      gap_.clear();
    }
  }

  std::string address_;
  std::string gap_, marker_;  // are added before the next letter
  bool inBlock_ = false;
};

}

WebPage WebPage::Read(std::string_view html, const std::string& address) {
  auto destroy = [](GumboOutput* tree) { gumbo_destroy_output(&kGumboDefaultOptions, tree); };
  std::unique_ptr<GumboOutput, decltype(destroy)> tree(
      gumbo_parse_with_options(&kGumboDefaultOptions, html.data(), html.size()));
  Reader reader(address);
  reader.Visit(*tree->root, {});
  return std::move(reader.Page);
}

}
