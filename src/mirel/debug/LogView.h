#pragma once
#include "mirel/services/Mirel.h"
#include "pelto/ui/Template.h"
#include "pelto/ui/TextController.h"

namespace Mirel::Debug {

class DebugService;

class LogView : public Component {
public:
  static constexpr int SmallestFontSize = 10, DefaultFontSize = 24, LargestFontSize = 36;

  void Show(std::string markup);
  void ScrollToEnd();
  void SetFontSize(int);

  std::function<std::vector<std::string>()> Lines;  // the lines that are copied and shared

  struct {
    Ref<Node> Buttons;
    Ref<TextController> Text, FontSizeLabel;
  } Parts;

private:
  std::string markup_;
  int fontSize_ = DefaultFontSize;
};

// The name of a shared file begins with `fileKind`.
Template<LogView> LogViewTemplate(DebugService&, std::string fileKind);
Builder AddConsoleArea(Builder& page);

}
