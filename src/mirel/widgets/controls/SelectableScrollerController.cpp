#include "mirel/widgets/controls/SelectableScrollerController.h"

#include "pelto/design/DsButton.h"
#include "pelto/design/DsImage.h"
#include "pelto/design/DsLayoutChanger.h"
#include "pelto/ui/Template.h"
#include "pelto/ui/TextController.h"
#include "platform/frame/Engine.h"
#include "platform/frame/Wait.h"
#include "platform/input/KeyboardShortcuts.h"
#include "platform/text/Culture.h"
#include "platform/ui/ScrollView.h"

namespace Mirel {

namespace {

const Template<DsToggle> RowTemplate = [](Builder& ui) -> DsToggle& {
  Stack row{.Height = 60, .Spacing = 12, .Padding = Margins::Of(20, 0), .Stretch = false};
  auto face = ui.Switchable("Choice", row, Axis::Horizontal);
  face.Text("strong", "", {.Grow = 1});
  auto& check = face.Icon("check", 26, "brand").Owner();
  face.Add<DsLayoutChanger>().Record(
      {{"Off", [&] { check.SetActive(false); }}, {"On", [&] { check.SetActive(true); }}});
  return face.Control<DsToggle>();
};

}

SelectableScrollerController& SelectableScrollerController::Add(Builder& ui, const Room& room) {
  auto rows = ui.Scrolling({.Width = room.Width, .Height = room.Height, .Grow = room.Grow, .Spacing = 4});
  return rows.Add<SelectableScrollerController>();
}

void SelectableScrollerController::Created() {
  auto& keys = FindAbove<ScrollView>()->Owner().Add<KeyboardShortcuts>();
  keys.OnTyped.Subscribe(*this, [this](std::string_view text) { Type(text); });
}

// Letters that follow each other quickly are the beginning of one label.
void SelectableScrollerController::Type(std::string_view text) {
  constexpr double PauseSeconds = 1;
  double now = Engine::Current().Time.Time();
  if (now - std::exchange(lastTyped_, now) > PauseSeconds) typed_.clear();
  typed_ += ToCultureLower(text);

  auto begins = [this](auto& row) { return ToCultureLower(row->Owner().Name).starts_with(typed_); };
  auto found = std::ranges::find_if(rows_, begins);
  if (found == rows_.end()) return;
  (*found)->Set(true);
  Run(ScrollToSelected());
}

void SelectableScrollerController::Init(const std::vector<std::string>& labels, int selectedIndex) {
  Owner().DestroyChildren();
  rows_.clear();
  if (labels.empty()) return;

  auto& group = Find<ToggleGroup>() ? *Find<ToggleGroup>() : Owner().Add<ToggleGroup>();
  for (auto& label : labels) {
    auto& row = RowTemplate.Under(Owner());
    row.Owner().Name = label;
    row.Owner().FindBelow<TextController>()->SetText(label);
    group.Add(row);
    rows_.emplace_back(row);
  }
  bool exists = selectedIndex >= 0 && selectedIndex < std::ssize(rows_);
  rows_[exists ? selectedIndex : 0]->SetSilently(true);
  Run(ScrollToSelected());
}

std::optional<int> SelectableScrollerController::SelectedIndex() const {
  auto chosen = std::ranges::find_if(rows_, [](auto& row) { return row->IsOn(); });
  if (chosen == rows_.end()) return std::nullopt;
  return int(chosen - rows_.begin());
}

Task<> SelectableScrollerController::ScrollToSelected() {
  co_await NextFrame();  // the rows get their places in the next frame

  // While a dialog opens, it has no size at first, and nothing can be scrolled.
  while (Place().WorldArea().Size().Y <= 0) co_await NextFrame();
  if (rows_.size() < 2) co_return;
  float fromTop = float(*SelectedIndex()) / float(rows_.size() - 1);
  FindAbove<ScrollView>()->SetNormalizedPosition({0, 1 - fromTop});
}

}
