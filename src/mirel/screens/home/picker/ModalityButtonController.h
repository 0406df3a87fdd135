#pragma once
#include "mirel/screens/home/ButtonLook.h"
#include "mirel/services/values/BasePuzzle.h"
#include "mirel/widgets/controls/ButtonController.h"
#include "pelto/ui/Builder.h"

namespace Mirel::Home {

// One way to play a game, with the experience that a win brings.
class ModalityButtonController : public ButtonController {
public:
  // `look` is that of a puzzle that can be played.
  static ModalityButtonController& Add(Builder& ui, std::string name, ButtonLook look);

  void Show(PuzzleStatus, bool enableExpTag, int xpValue);
  void BlockSimple();  // it looks locked and still takes taps, so that its owner can say why

  // Work that each click waits for before it acts. Clicks that come meanwhile don't count.
  void SetClickTask(std::function<Task<>()> task) { clickTask_ = std::move(task); }
  void ClearClickTask() { clickTask_ = {}; }

protected:
  void PerformClickAction() override;

private:
  Task<> ExecuteClick();

  ButtonLook look_;
  Ref<DsImage> icon_;
  Ref<Node> tag_;
  Ref<TextController> tagText_;
  std::function<Task<>()> clickTask_;
  Task<> click_ = Ready();
};

}
