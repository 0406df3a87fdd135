/*
 * Describes two dialogs of the game as scene data: one that shows the best track and one that asks
 * about a restart. The data carries a template that builds the dialog and a function that fills it
 * in. Each answer reaches the caller through onClose, as a return code or as a bool.
 */
#include "mirel/games/tangle/TangleDialogs.h"

#include "mirel/games/tangle/TangleLines.h"
#include "mirel/play/controls/PowerUpButtonController.h"
#include "mirel/widgets/dialogs/BasicModalController.h"
#include "mirel/widgets/dialogs/DialogPanel.h"
#include "pelto/text/TextKeys.h"

namespace Mirel::Tangle {

namespace {

using enum TanglePowerUpModalReturnCode;

// The template fills in the public references, and Init must run after that, because it uses all
// of them.
class TanglePowerUpController : public Dialogs::BaseLegacyModal {
public:
  void Init(const TanglePuzzle& puzzle, int cost, std::function<void(TanglePowerUpModalReturnCode)> onClose) {
    onClose_ = std::move(onClose);
    Builder list(*BestTrackList);
    // Only the part of the track that is available so far is listed, and without the goal.
    AddLadder(list, 444, puzzle, puzzle.PowerUpGetBestTrackAvaliable(), /*withGoal=*/false);

    CloseButton->SetClick([this] { Answer(DontApplyBestTrack); });
    ApplyButton->SetClick([this] { Answer(ApplyBestTrack); });
    RevealNextButton->SetClick([this] { Answer(RevealNext); });
    RevealNextButton->ShowCost(cost);
    // With nothing left to reveal, the button that costs something is hidden.
    RevealNextButton->SetActive(puzzle.HasNextBestTrackElementToReveal());
  }

  Ref<Node> BestTrackList;
  Ref<ButtonController> CloseButton, ApplyButton;
  Ref<Play::PowerUpButtonController> RevealNextButton;

private:
  // The binding holds its own copy of the callback and the code, so it doesn't depend on the
  // dialog's onClose_ once the dialog is closed.
  void Answer(TanglePowerUpModalReturnCode code) { CloseThen(std::bind_front(onClose_, code)); }

  std::function<void(TanglePowerUpModalReturnCode)> onClose_;
};

const Template<TanglePowerUpController> TanglePowerUpTemplate = [](Builder& ui) -> TanglePowerUpController& {
  auto panel = Dialogs::DialogPanel(ui);
  auto& dialog = panel.Add<TanglePowerUpController>();
  panel.Text("heading", TextKey::tangle_powerup_modal_title, {.Height = 40});
  dialog.BestTrackList = panel.Column({.Padding = {.Top = 8, .Bottom = 8}}).Here;

  auto row = panel.Row();
  dialog.RevealNextButton =
      Play::PowerUpButtonController::Add(row, "RevealNext", "bulb", TextKey::tangle_pup_reveal_next_button);
  // The Enter key applies the track too. Revealing the next word has no key here, so it needs a
  // click.
  dialog.ApplyButton =
      Clickable("Apply", panel.Button("Primary", TextKey::tangle_pup_change_path_button), {Key::Enter});
  dialog.CloseButton = Dialogs::AddCloseButton(panel);
  return dialog;
};

}

LegacyModalSceneData BestTrackDialog(const TanglePuzzle& puzzle, int cost,
                                     std::function<void(TanglePowerUpModalReturnCode)> onClose) {
  // The function copies the puzzle, the cost and the callback, so the caller's own objects needn't
  // outlive this call. The dialog shows the puzzle as it was then, and a newly revealed word needs
  // new scene data.
  return {"TangleBestTrackModal", TanglePowerUpTemplate,
          [=](TanglePowerUpController& dialog) { dialog.Init(puzzle, cost, onClose); }};
}

LegacyModalSceneData RestartDialog(std::function<void(bool restartGame)> onClose) {
  auto setUp = [=](Dialogs::BasicModalController& dialog) {
    // One callback serves both answers: the Ok action is bound to true and the Cancel action to
    // false.
    dialog.Ask({.Icon = "restart",
                .Color = "tangle",
                .Title = TextKey::sudoku_modal_restart_title,
                .Message = TextKey::modal_hard_mode_tangle,
                .Ok = {TextKey::sudoku_button_restart},
                .Cancel = {TextKey::close_label}},
               std::bind_front(onClose, true), std::bind_front(onClose, false));
  };
  return {"TangleRestartModal", Dialogs::BasicModalTemplate, setUp};
}

}
