#pragma once
#include "mirel/widgets/controls/ButtonController.h"
#include "platform/object/Signal.h"

namespace Mirel::Sudoku {

// The digits of a real keyboard press these keys too.
class SymbolKeyboard : public Component {
public:
  static SymbolKeyboard& Add(Builder& tray);

  // The keys of finished symbols are pale and don't work.
  void Enable(bool enabled, const std::vector<int>& finishedSymbols);
  void SetColors(bool isNote);

  Signal<int /*symbolIndex*/> OnSymbol;

private:
  void Type(std::string_view text);

  std::vector<Ref<DsButton>> keys_;
};

}
