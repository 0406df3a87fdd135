#pragma once
#include "mirel/widgets/dialogs/BaseLegacyModal.h"
#include "pelto/ui/TextController.h"
#include "platform/ui/TextField.h"
#include "platform/ui/Toggle.h"

namespace Mirel {
class FeedbackController;
}

namespace Mirel::Debug {

// Every debug screen is such a dialog, and adds its rows from top to bottom.
class DebugPanel : public Dialogs::BaseLegacyModal {
public:
  using Filler = std::function<void(DebugPanel&)>;

  ButtonController& AddButton(std::string name, const std::string& label, Action = {});  // two buttons share a row
  ButtonController& AddMainButton(std::string name, const std::string& label);
  TextController& AddText(std::string name, std::string text = {});
  TextField& AddField(std::string name, const std::string& label, const std::string& text = {});
  Toggle& AddCheckbox(std::string name, const std::string& label, bool on);
  std::vector<Ref<Toggle>> AddChoice(const std::string& name, std::span<const char* const> options, int chosen);
  void BeginScrolling(float height);  // the following rows scroll

  void Confirm(const std::string& message);
  void Complain(const std::string& message);

  template <class T>
  T& Service() const {
    return Scene->GetService<T>();
  }
  void Open(LegacyModalSceneData child) const { Scene->LegacyPushOverlay(std::move(child)); }

  struct {
    Ref<TextController> Title;
    Ref<ButtonController> CloseButton;
    Ref<Node> Rows;
    Ref<FeedbackController> Toast;
  } Parts;

private:
  Builder AddLabelledRow(const std::string& label);

  Ref<Node> halfFullRow_;
};

extern const Template<DebugPanel> DebugPanelTemplate;

LegacyModalSceneData Panel(std::string name, std::string title, DebugPanel::Filler);

// Adds a low button, for the bars that lie over the game.
ButtonController& AddChip(Builder& row, std::string name, const std::string& label);

std::optional<int> NumberIn(const TextField&);

inline const char* TextOf(bool value) { return value ? "True" : "False"; }

}
