/*
 * Checks how HTML is read into blocks of text spans. Each page is flattened into a short outline
 * that shows kind, depth, marker, bold and links, and is compared with the expected one.
 */
#include "mirel/services/pages/WebPage.h"

#include <fmt/format.h>
#include <gtest/gtest.h>

namespace Mirel::Pages {

// "|" ends a block, "#" marks a heading and ">" each list around it.
static std::string Outline(const WebPage& page) {
  std::string outline;
  for (auto& block : page.Blocks) {
    if (block.Kind == WebPage::Kind::Title) outline += "#";
    if (block.Kind == WebPage::Kind::Heading) outline += "##";
    outline += std::string(block.Depth, '>') + block.Marker;
    for (auto& span : block.Spans) {
      auto text = span.Bold ? "*" + span.Text + "*" : span.Text;
      outline += span.Link.empty() ? text : fmt::format("[{}]({})", text, span.Link);
    }
    outline += "|";
  }
  return outline;
}

TEST(WebPage, IsReadIntoBlocks) {
  struct {
    const char *html, *outline;
  } cases[] = {
      {"", ""},
      {"<title>Tab</title><h1>One</h1><script>x()</script><h2>Two</h2>loose", "#One|##Two|loose|"},
      {"<p>\n  a \n <b>bold</b>, &lt;b&gt;<br> line </p><p> </p>", "a *bold*, <b>\nline|"},
      {"<ol><li>a<ul><li>b</ul><li><p>c</ol>", ">1.a|>>•b|>2.c|"},
      {"<a href='../de/faq.html'>FAQ</a>", "[FAQ](http://host:1/pages/de/faq.html)|"},
      {"<a href='https://example.com/'>out</a> <a>none</a>", "[out](https://example.com/) none|"},
  };
  // Scripts, the tab's title and blank paragraphs give no block, runs of white space shrink to one
  // space, and list items may stay unclosed. Links resolve against the page's address: ../de from
  // /pages/en/ gives /pages/de/.
  for (auto [html, outline] : cases)
    EXPECT_EQ(Outline(WebPage::Read(html, "http://host:1/pages/en/terms.html")), outline) << html;
}

}
