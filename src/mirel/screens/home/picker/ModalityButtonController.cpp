/*
 * Builds a play button with an icon and an XP tag, and switches it between its playable, done and
 * locked looks. A press can wait for a click task before the usual action runs. Add looks up the
 * inner parts once, because Show and BlockSimple change them later.
 */
#include "mirel/screens/home/picker/ModalityButtonController.h"

#include "mirel/widgets/controls/Texts.h"
#include "pelto/design/DsImage.h"
#include "pelto/design/DsImageSolid.h"
#include "pelto/text/TextKeys.h"
#include "pelto/ui/TextController.h"

namespace Mirel::Home {

ModalityButtonController& ModalityButtonController::Add(Builder& ui, std::string name, ButtonLook look) {
  auto& face = ui.Button("Ghost", {.Text = name, .Icon = "play", .Badge = "XP"});
  auto& button = Clickable<ModalityButtonController>(std::move(name), face);
  button.look_ = std::move(look);
  button.icon_ = *face.Owner().FindBelow<DsImage>();
  // Relies on the badge holding the last text in the button; a text added after it would be taken
  // for the tag.
  button.tagText_ = *face.Owner().FindAllBelow<TextController>().back();
  button.tag_ = *button.tagText_->Owner().Parent();
  button.tag_->Name = "Xp";
  button.enter_ = button.Owner().Add<ButtonKey>(Key::Enter);
  if (button.look_.Solid == "ghost") button.tag_->Find<DsImageSolid>()->SetColor("xp-wash");
  return button;
}

void ModalityButtonController::Show(PuzzleStatus status, bool enableExpTag, int xpValue) {
  bool completed = status == PuzzleStatus::Completed;
  tag_->SetActive(enableExpTag && !completed);
  tagText_->SetText(Filled(TextKey::modal_play_game_mode_xp_tag, xpValue));
  icon_->SetSprite(DsImageComponent(completed ? "check" : "play"));
  SetLook(InnerButton(), completed ? ButtonLook{"ghost-done", "ink"} : look_);
  enter_->SetEnabled(!completed);
}

void ModalityButtonController::PerformClickAction() {
  if (!clickTask_) return ButtonController::PerformClickAction();
  // A press while the task is still running is dropped, so two tasks can't overlap.
  if (click_.Done()) click_ = ExecuteClick();
}

Task<> ModalityButtonController::ExecuteClick() {
  co_await clickTask_();
  // The button may have been removed during the wait, and its action must not run then.
  if (!Gone()) ButtonController::PerformClickAction();
}

void ModalityButtonController::BlockSimple() {
  tag_->SetActive(false);
  icon_->SetSprite(DsImageComponent("lock"));
  SetLook(InnerButton(), {"off", "soft"});
  enter_->SetEnabled(false);
}

}
