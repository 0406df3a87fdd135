#include "mirel/games/search/SearchPuzzleScene.h"

#include "mirel/games/search/SearchStates.h"
#include "platform/motion/Sequence.h"

namespace Mirel::Search {

void SearchPuzzleScene::SetUp() {
  Parts.HintButton->Init(CoinsSink(Coins::CoinsSinkType::SearchHint),
                         States.Sender(&SearchTouchFirstTileState::OnClickShowHint));
  Parts.Drag->OnStart.Subscribe(*this, States.Sender(&SearchTouchFirstTileState::StartWordSelection));
  Parts.Drag->OnMove.Subscribe(*this, States.Sender(&SearchSelectWordState::UpdateWordSelection));
  Parts.Drag->OnEnd.Subscribe(*this, States.Sender(&SearchSelectWordState::EndWordSelection));
  Parts.Drag->OnAbort.Subscribe(*this, States.Sender(&SearchSelectWordState::CancelSelection));

  Parts.Board->DrawBoard(Puzzle());
  Parts.Words->Init(Puzzle());
}

void SearchPuzzleScene::BeginPlay() { States.SwapState<SearchTouchFirstTileState>(); }

// It lasts as long as the last word takes to pop in the list.
Task<> SearchPuzzleScene::PlayVictoryAnimation() {
  PlaySfx(Play::Audio::Win);
  co_await Sequence(*this).Wait(0.3f);
}

}
