/*
 * Connects the keyboard, board and buttons of the puzzle page to the input state, which does the
 * actual work. SetUp makes the connections and shows the puzzle, and BeginPlay then enters that
 * state.
 */
#include "mirel/games/tangle/TanglePuzzleScene.h"

#include "mirel/games/tangle/TangleStates.h"
#include "mirel/play/keyboard/InputController.h"
#include "mirel/widgets/controls/Texts.h"
#include "pelto/text/TextKeys.h"

namespace Mirel::Tangle {

using Input = TangleInputWordState;

void TanglePuzzleScene::SetUp() {
  InputController->Init(*this, Play::KeyboardType::Tangle);
  InputController->InputLetter.Subscribe(*this, States.Sender(&Input::InputLetter));
  InputController->EraseTile.Subscribe(*this, States.Sender(&Input::UndoWord));
  InputController->MoveSelection.Subscribe(*this, States.Sender(&Input::MoveSelection));
  Parts.Board->ClickTile.Subscribe(*this, States.Sender(&Input::ClickTile));
  Parts.ClearAllButton->SetClick(States.Sender(&Input::OnPressClearAll));
  Parts.PowerUpButton->SetClick(States.Sender(&Input::OnClickPowerUpRevealBestTrack));

  // The template leaves this label empty, because the number of steps is known from the puzzle
  // alone.
  Parts.LabelPuzzleHeader->SetText(Filled(TextKey::tangle_steps_best_track, int(Puzzle().OptimalPath.size())));
  Parts.Board->Init(Puzzle());
  Parts.Board->PlaySpawnBoardVfx();
  UpdatePowerUpButtons();
}

void TanglePuzzleScene::BeginPlay() { States.SwapState<TangleInputWordState>(); }

// After the first reveal a click opens the revealed steps for free, so the cost shown is 0.
// Revealing a further step is paid for from that dialog.
void TanglePuzzleScene::UpdatePowerUpButtons() { Parts.PowerUpButton->ShowCost(PowerUpsUsed() > 0 ? 0 : HintCost()); }

Task<> TanglePuzzleScene::PlayVictoryAnimation() {
  PlaySfx(Play::Audio::Win);
  return Parts.Board->PlayEndGameVfx();
}

}
