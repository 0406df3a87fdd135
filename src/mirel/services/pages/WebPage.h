#pragma once
#include <string>
#include <string_view>
#include <vector>

namespace Mirel::Pages {

// The text of an HTML page, in the order in which it is read.
struct WebPage {
  enum class Kind { Title, Heading, Paragraph, ListItem };

  struct Span {
    std::string Text;  // plain
    bool Bold = false, Italic = false;
    std::string Link;  // an absolute address, or empty
  };
  struct Block {
    WebPage::Kind Kind = Kind::Paragraph;
    int Depth = 0;       // the number of lists around it
    std::string Marker;  // of a list item: "•" or "3."
    std::vector<Span> Spans;
  };

  // Never fails: broken HTML is read as a browser would. Scripts, styles and pictures are left out.
  static WebPage Read(std::string_view html, const std::string& address);

  std::vector<Block> Blocks;
};

}
