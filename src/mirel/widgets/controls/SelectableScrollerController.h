#pragma once
#include <optional>
#include <vector>

#include "mirel/services/Mirel.h"
#include "pelto/ui/Builder.h"

namespace Platform {
class Toggle;
}

namespace Mirel {

// A list that scrolls, of which exactly one row is chosen. The rows are named after their labels.
class SelectableScrollerController : public Component {
public:
  static SelectableScrollerController& Add(Builder& ui, const Room&);  // for templates

  // Replaces the rows, and brings the chosen one into view. An index that the list lacks chooses the first.
  void Init(const std::vector<std::string>& labels, int selectedIndex);
  std::optional<int> SelectedIndex() const;  // none in an empty list

private:
  Task<> ScrollToSelected();

  std::vector<Ref<Toggle>> rows_;
};

}
