/*
 * Joins the controls of a Connected puzzle to the state that handles them, and draws the puzzle on
 * them. SetUp routes button, tile, cursor and key input to handlers of ConnectedSelectTileState,
 * then shows the board and the mistakes. BeginPlay enters that state, and the states later call
 * the Update and Set methods here after they change the puzzle.
 */
#include "mirel/games/connected/ConnectedPuzzleScene.h"

#include "mirel/games/connected/ConnectedStates.h"
#include "pelto/text/TextKeys.h"
#include "platform/input/KeyboardShortcuts.h"

namespace Mirel::Connected {

using Input = ConnectedSelectTileState;

void ConnectedPuzzleScene::SetUp() {
  using enum Coins::CoinsSinkType;
  Parts.ShowGroupsButton->Init(CoinsSink(ConnectedRevealGroup), States.Sender(&Input::OnShowGroups));
  Parts.ShowConnectionsButton->Init(CoinsSink(ConnectedRevealConnection), States.Sender(&Input::OnShowConnections));
  Parts.DeselectButton->SetClick(States.Sender(&Input::OnUnselect));
  Parts.SendButton->SetClick(States.Sender(&Input::OnAttempt));
  Parts.Board->OnClickTile.Subscribe(*this, States.Sender(&Input::OnClickTile));
  // The X of the cursor's tile is used as the word index, so a choice by cursor ends in the same
  // handler as a press on a tile.
  Parts.Cursor->OnChoose.Subscribe(*this,
                                   [this](const Play::Board::Tile& tile) { States.Send(&Input::OnClickTile, tile.X); });
  Shortcuts->OnKey.Subscribe(*this, [this](const KeyPress& key) { OnKey(key); });

  Parts.Board->CreateBoard(Puzzle());
  UpdateBoard();
  SetErrorsText();
}

void ConnectedPuzzleScene::BeginPlay() { States.SwapState<ConnectedSelectTileState>(); }

// Needs no check of the Submit button, because OnAttempt itself asks CanAttempt.
void ConnectedPuzzleScene::OnKey(const KeyPress& key) {
  if (key.Which == Key::Enter) States.Send(&Input::OnAttempt);
  if (key.Which == Key::Backspace || key.Which == Key::Delete) States.Send(&Input::OnUnselect);
}

void ConnectedPuzzleScene::UpdateBoard() {
  Parts.Board->UpdateTiles(Puzzle());
  Parts.GroupsNames->UpdateGroupNames(Puzzle().AllGroups());
  UpdatePowerUpButtons();
}

void ConnectedPuzzleScene::SetErrorsText() {
  Parts.Mistakes->Show(TextKey::connected_mistakes, Puzzle().CurrentMistakes, Puzzle().MaximumMistakes());
}

// Also called alone right after an attempt, when the tiles must still wait for their animation.
void ConnectedPuzzleScene::UpdatePowerUpButtons() {
  Parts.ShowGroupsButton->SetInteractable(!Puzzle().AllGroupsRevealed());
  Parts.ShowConnectionsButton->SetInteractable(!Puzzle().AllWordsRevealed());
  Parts.SendButton->SetInteractable(Puzzle().CanAttempt());
}

Task<> ConnectedPuzzleScene::PlayVictoryAnimation() {
  PlaySfx(Play::Audio::Win);
  co_await Parts.Board->AnimateBoardFinished();
}

}
