/*
 * Puts together the dialog that the debug screens share, and the rows that fill it. Panel returns
 * data with a set-up step, which needs the dialog that DebugPanelTemplate has built and the Parts
 * it has filled. The step sets the title and the close button and then calls the screen's filler.
 * The filler adds rows through the Add methods, which append to Parts.Rows, so the order of calls
 * is the order on the screen.
 */
#include "mirel/debug/DebugPanel.h"

#include <sstream>

#include "mirel/widgets/controls/FeedbackController.h"
#include "mirel/widgets/dialogs/DialogPanel.h"

namespace Mirel::Debug {

namespace {

constexpr float Spacing = 9, RowHeight = 52, HalfWidth = 217;
constexpr float ToastSeconds = 3;

Toggle& AddOption(Builder& row, std::string name, const std::string& label) {
  auto face = row.Switchable("Choice", {.Width = 104, .Height = RowHeight});
  face.Text("tag", label);
  auto& toggle = face.Control<DsToggle>();
  toggle.Owner().Name = std::move(name);
  return toggle;
}

}

const Template<DebugPanel> DebugPanelTemplate = [](Builder& ui) -> DebugPanel& {
  auto panel = Dialogs::DialogPanel(ui);
  auto& dialog = panel.Add<DebugPanel>();
  dialog.Parts.Title = panel.Text("heading", "");
  dialog.Parts.Rows = panel.Column({.Spacing = Spacing, .Padding = {.Top = Spacing}}).Here;
  dialog.Parts.CloseButton = Dialogs::AddCloseButton(panel);
  dialog.Parts.Toast = FeedbackController::Add(panel, Anchors::At(0.5f, 1), {0, 30});
  return dialog;
};

LegacyModalSceneData Panel(std::string name, std::string title, DebugPanel::Filler fill) {
  // Copies title and fill, since it runs after Panel has returned. fill comes last and so can
  // change what is set here, as FillAsyncModal does when it hides the close button.
  auto setUp = [=](DebugPanel& panel) {
    panel.Parts.Title->SetText(title);
    panel.Parts.CloseButton->SetClick([&panel] { panel.Close(); });
    fill(panel);
  };
  return {std::move(name), DebugPanelTemplate, setUp};
}

ButtonController& DebugPanel::AddButton(std::string name, const std::string& label, Action action) {
  // halfFullRow_ is the row with room for a second button, and it counts only while it is still
  // the last one. After buttons A, B and C, a text and button D, A and B share a row, C stays
  // alone, and D begins a new row below the text.
  bool beginsRow = !halfFullRow_ || halfFullRow_.Get() != Parts.Rows->Children().back().get();
  auto row =
      beginsRow ? Builder(*Parts.Rows).Row({.Spacing = Spacing, .Members = Align::Left}) : Builder(*halfFullRow_);
  halfFullRow_ = beginsRow ? Ref(row.Here) : Ref<Node>();

  auto face = row.Pressable("Ghost", {.Width = HalfWidth, .Height = RowHeight, .Padding = Margins::Of(8, 0)});
  face.Text("tag", label);
  auto& button = Clickable(std::move(name), face.Control());
  if (action) button.SetClick(std::move(action));
  return button;
}

ButtonController& DebugPanel::AddMainButton(std::string name, const std::string& label) {
  // The template holds references to name and label, so it has to run before this method returns,
  // as it does in Under.
  Template<ButtonController> button = [&](Builder& ui) -> auto& {
    return Clickable(name, ui.Button("Primary", Words(label)), {Key::Enter});
  };
  return button.Under(*Parts.Rows);
}

TextController& DebugPanel::AddText(std::string name, std::string text) {
  auto& label = Builder(*Parts.Rows).PlayerText("small", std::move(text), {.Align = HorizontalAlignment::Left});
  label.Owner().Name = std::move(name);
  return label;
}

Builder DebugPanel::AddLabelledRow(const std::string& label) {
  auto row = Builder(*Parts.Rows).Row({.Height = RowHeight, .Spacing = Spacing});
  row.Text("small", label, {.Align = HorizontalAlignment::Left, .Width = 0, .Grow = 1});
  return row;
}

TextField& DebugPanel::AddField(std::string name, const std::string& label, const std::string& text) {
  auto& field = AddLabelledRow(label).Field("", {.Width = 170, .Height = RowHeight});
  field.Owner().Name = std::move(name);
  field.SetText(text);
  return field;
}

Toggle& DebugPanel::AddCheckbox(std::string name, const std::string& label, bool on) {
  auto row = AddLabelledRow(label);
  auto& toggle = AddOption(row, std::move(name), TextOf(on));
  toggle.SetSilently(on);
  auto& text = *toggle.Owner().FindBelow<TextController>();
  toggle.OnValueChanged.Subscribe(text, [&text](bool value) { text.SetText(TextOf(value)); });
  return toggle;
}

std::vector<Ref<Toggle>> DebugPanel::AddChoice(const std::string& name, std::span<const char* const> options,
                                               int chosen) {
  AddText("Label", name);
  auto row = Builder(*Parts.Rows).Row({.Spacing = Spacing}).Named(name);
  auto& group = row.Add<ToggleGroup>();
  std::vector<Ref<Toggle>> toggles;
  for (const char* option : options) group.Add(*toggles.emplace_back(AddOption(row, option, option)));
  // Comes after all toggles have joined the group. at throws std::out_of_range if chosen is no
  // index into options, which holds for any number when options is empty.
  toggles.at(chosen)->Set(true);
  return toggles;
}

void DebugPanel::BeginScrolling(float height) {
  Parts.Rows =
      Builder(*Parts.Rows).Scrolling({.Height = height, .Spacing = Spacing, .Padding = {.Bottom = Spacing}}).Here;
  // The old row isn't in the new, empty Rows. If it were kept, AddButton would ask for the last
  // child where there is none.
  halfFullRow_ = {};
}

void DebugPanel::Confirm(const std::string& message) {
  Parts.Toast->ShowFeedback(message, ToastSeconds, FeedbackViewColor::Green);
}

void DebugPanel::Complain(const std::string& message) { Parts.Toast->ShowFeedback(message, FeedbackViewColor::Red); }

ButtonController& AddChip(Builder& row, std::string name, const std::string& label) {
  auto face = row.Pressable("Ghost", {.Height = 26, .Padding = Margins::Of(9, 0)});
  face.Text("tag", label);
  return Clickable(std::move(name), face.Control());
}

// Takes a whole number with nothing but white space around it: " 12 " gives 12, while "12a",
// "1.5", an empty field and a number too big for int give nothing.
std::optional<int> NumberIn(const TextField& field) {
  std::istringstream text(field.Text());
  int number = 0;
  std::string rest;
  if (!(text >> number) || text >> rest) return {};
  return number;
}

}
