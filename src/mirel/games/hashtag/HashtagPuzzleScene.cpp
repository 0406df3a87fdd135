/*
 * Connects the player's input to the states of the Hashtag scene. SetUp subscribes the power-up
 * button, the drag events and the key cursor, each to a method of the state that handles it, and
 * then draws the puzzle. BeginPlay enters the first state, in which a tile can be selected.
 */
#include "mirel/games/hashtag/HashtagPuzzleScene.h"

#include "mirel/games/hashtag/HashtagStates.h"

namespace Mirel::Hashtag {

void HashtagPuzzleScene::SetUp() {
  Parts.PowerUpButton->Init(CoinsSink(Coins::CoinsSinkType::HashtagRandomValidate),
                            States.Sender(&HashtagSelectTileState::OnClickRandomValidate));
  Parts.Drag->OnStart.Subscribe(*this, States.Sender(&HashtagSelectTileState::OnTryDragTile));
  Parts.Drag->OnMove.Subscribe(*this, States.Sender(&HashtagDragTileState::OnDragTile));
  Parts.Drag->OnEnd.Subscribe(*this, States.Sender(&HashtagDragTileState::OnDragTileEnd));
  Parts.Drag->OnAbort.Subscribe(*this, States.Sender(&HashtagDragTileState::CancelDrag));
  BindKeys();

  Parts.Board->DrawBoard(Puzzle().Tiles, Puzzle().CultureInfo());
  UpdateSwapsText();
}

void HashtagPuzzleScene::BindKeys() {
  Parts.Cursor->OnChoose.Subscribe(*this, [this](const Play::Board::Tile& tile) {
    // The cursor's tiles count X across and Y down, so X is the column and Y the line.
    HashtagCell cell{.Line = tile.Y, .Column = tile.X};
    // The same key both picks up and drops: while a tile is carried, a choice puts it down at the
    // cell and must not pick up another.
    if (States.CurrentState<HashtagCarryTileState>()) return States.Send(&HashtagCarryTileState::DropAt, cell);
    States.Send(&HashtagSelectTileState::PickUp, cell);
  });
  Parts.Cursor->OnMove.Subscribe(*this, [this](const Play::Board::Tile& tile) {
    States.Send(&HashtagCarryTileState::CarryTo, HashtagCell{.Line = tile.Y, .Column = tile.X});
  });
  Parts.Cursor->OnHide.Subscribe(*this, States.Sender(&HashtagCarryTileState::OnBackRequested));
}

void HashtagPuzzleScene::BeginPlay() { States.SwapState<HashtagSelectTileState>(); }

Task<> HashtagPuzzleScene::PlayVictoryAnimation() {
  // The sound isn't awaited, so it plays along with the animation, and the task ends with the
  // latter.
  PlaySfx(Play::Audio::Win);
  co_await Parts.Board->BoardVictoryAnimation();
}

Task<> HashtagPuzzleScene::PlayLoseAnimation() {
  PlaySfx(Play::Audio::Lose);
  co_await Parts.Board->BoardLoseAnimation();
}

}
