#pragma once
#include "mirel/screens/home/ButtonLook.h"
#include "mirel/services/values/BasePuzzle.h"
#include "mirel/widgets/controls/ButtonController.h"
#include "pelto/ui/Builder.h"
#include "pelto/ui/ButtonKey.h"

namespace Mirel::Home {

// The Enter key presses the first one that can be played and isn't done.
class ModalityButtonController : public ButtonController {
public:
  // `look` is the look of a puzzle that the player can play.
  static ModalityButtonController& Add(Builder& ui, std::string name, ButtonLook look);

  void Show(PuzzleStatus, bool enableExpTag, int xpValue);
  void BlockSimple();  // the button looks locked but can still be pressed, so that its owner can explain why

  // After each press, the button waits for this task before it runs its action.
  void SetClickTask(std::function<Task<>()> task) { clickTask_ = std::move(task); }
  void ClearClickTask() { clickTask_ = {}; }

protected:
  void PerformClickAction() override;

private:
  Task<> ExecuteClick();

  ButtonLook look_;
  Ref<ButtonKey> enter_;
  Ref<DsImage> icon_;
  Ref<Node> tag_;
  Ref<TextController> tagText_;
  std::function<Task<>()> clickTask_;
  Task<> click_ = Ready();
};

}
