#pragma once
#include "mirel/services/Mirel.h"
#include "mirel/services/pages/WebPage.h"
#include "pelto/ui/Builder.h"
#include "platform/object/Signal.h"

namespace Mirel::Pages {

// Shows a web page as the game's own texts, and remembers the earlier pages.
class WebViewController : public Component {
public:
  static WebViewController& Add(Builder& column);  // takes all the room that is left in the column

  void Show(WebPage);
  bool GoBack();  // returns false on the first page
  bool CanGoBack() const { return history_.size() > 1; }
  bool HasPage() const { return !history_.empty(); }

  Signal<const std::string& /*address*/> LinkClicked;

private:
  void Rebuild();
  void AddBlock(Builder& column, const WebPage::Block&);
  void Write(Builder& parent, std::string_view style, const WebPage::Block&);

  std::vector<WebPage> history_;
  Ref<Node> page_;
};

}
