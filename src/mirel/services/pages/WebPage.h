#pragma once
#include <string>
#include <string_view>
#include <vector>

namespace Mirel::Pages {

struct WebPage {
  enum class Kind { Title, Heading, Paragraph, ListItem };

  struct Span {
    std::string Text;  // without any markup
    bool Bold = false, Italic = false;
    std::string Link;  // an absolute address, or empty
  };
  struct Block {
    WebPage::Kind Kind = Kind::Paragraph;
    int Depth = 0;       // how many lists contain the block
    std::string Marker;  // such as "•" or "3."
    std::vector<Span> Spans;
  };

  // Never fails: broken HTML is read as a browser would read it. Scripts, styles and pictures are left out.
  static WebPage Read(std::string_view html, const std::string& address);

  std::vector<Block> Blocks;
};

}
