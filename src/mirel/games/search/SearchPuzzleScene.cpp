/*
 * Connects the controls of the Search scene with its states. Dragging, the key cursor and the hint
 * button don't touch the puzzle here but send messages to the state that handles them. SetUp makes
 * these connections and draws the puzzle, and BeginPlay then enters the state that waits for a
 * first tile.
 */
#include "mirel/games/search/SearchPuzzleScene.h"

#include "mirel/games/search/SearchStates.h"
#include "platform/motion/Sequence.h"

namespace Mirel::Search {

void SearchPuzzleScene::SetUp() {
  Parts.HintButton->Init(CoinsSink(Coins::CoinsSinkType::SearchHint), [this] { ShowHint(); });
  Parts.Drag->OnStart.Subscribe(*this, States.Sender(&SearchTouchFirstTileState::StartWordSelection));
  Parts.Drag->OnMove.Subscribe(*this, States.Sender(&SearchSelectWordState::UpdateWordSelection));
  Parts.Drag->OnEnd.Subscribe(*this, States.Sender(&SearchSelectWordState::EndWordSelection));
  Parts.Drag->OnAbort.Subscribe(*this, States.Sender(&SearchSelectWordState::CancelSelection));
  BindCursor();

  Parts.Board->DrawBoard(Puzzle());
  Parts.Words->Init(Puzzle());
}

void SearchPuzzleScene::ShowHint() {
  PlaySfx(Play::Audio::PowerUp);
  States.Send(&SearchTouchFirstTileState::OnClickShowHint);
}

void SearchPuzzleScene::BindCursor() {
  using Selecting = SearchSelectByKeysState;
  Parts.Cursor->OnChoose.Subscribe(*this, [this](const Play::Board::Tile& tile) {
    // The same key has two meanings: during a selection by keys it fixes the last tile, otherwise
    // it picks the first. The cursor's X and Y become `Linha` and `Coluna`.
    if (auto selecting = States.CurrentState<Selecting>()) return selecting->ChooseLastTile();
    States.Send(&SearchTouchFirstTileState::ChooseFirstTile, SearchTilePosition{tile.X, tile.Y});
  });
  Parts.Cursor->OnMove.Subscribe(*this, States.Sender(&Selecting::FollowCursor));
  Parts.Cursor->OnHide.Subscribe(*this, States.Sender(&Selecting::OnCursorHidden));
}

void SearchPuzzleScene::BeginPlay() { States.SwapState<SearchTouchFirstTileState>(); }

Task<> SearchPuzzleScene::PlayVictoryAnimation() {
  PlaySfx(Play::Audio::Win);
  // The short wait holds back whatever awaits this task until the sound has begun.
  co_await Sequence(*this).Wait(0.3f);
}

}
