#pragma once
#include <optional>
#include <vector>

#include "mirel/services/Mirel.h"
#include "pelto/ui/Builder.h"

namespace Platform {
class Toggle;
}

namespace Mirel {

// The player can also type the beginning of a label to select its row. The rows are named after their labels.
class SelectableScrollerController : public Component {
public:
  static SelectableScrollerController& Add(Builder& ui, const Room&);

  // If the index is invalid, the first row is selected.
  void Init(const std::vector<std::string>& labels, int selectedIndex);
  std::optional<int> SelectedIndex() const;  // empty if the list is

protected:
  void Created() override;

private:
  void Type(std::string_view);
  Task<> ScrollToSelected();

  std::vector<Ref<Toggle>> rows_;
  std::string typed_;
  double lastTyped_ = 0;
};

}
