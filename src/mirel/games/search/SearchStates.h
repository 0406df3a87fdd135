#pragma once
#include "mirel/games/search/SearchPuzzleScene.h"

namespace Mirel::Search {

// This state is below all other states.
class SearchTouchFirstTileState : public Play::StateOf<SearchPuzzleScene, Play::PlayState> {
public:
  void StartWordSelection(Vec2 point);
  void ChooseFirstTile(SearchTilePosition);
  void OnClickShowHint();
  void OnDebugWinPuzzle() override;

private:
  void ShowHint(bool watchedAd);
};

class SearchSelectWordState : public Play::StateOf<SearchPuzzleScene> {
public:
  explicit SearchSelectWordState(SearchSelection selection) : selection_(selection) {}

  void Init() override;

  void UpdateWordSelection(Vec2 point);
  void EndWordSelection(Vec2 point);
  void CancelSelection();

protected:
  void Validate();

private:
  SearchSelection selection_;
  Ref<SearchSelectionSnakeController> snake_;
};

// The snake follows the arrow keys. The back key or a press cancels the selection.
class SearchSelectByKeysState : public SearchSelectWordState {
public:
  using SearchSelectWordState::SearchSelectWordState;

  void FollowCursor(const Play::Board::Tile& tile) { UpdateWordSelection(tile.Piece->Place.Position()); }
  void ChooseLastTile() { Validate(); }
  void OnCursorHidden() { CancelSelection(); }
  void OnBackRequested() override { CancelSelection(); }
};

// If the word is right, this state lasts until the snake has blinked.
class SearchValidateBoardState : public Play::StateOf<SearchPuzzleScene, Play::BusyState> {
public:
  SearchValidateBoardState(SearchSelection selection, SearchSelectionSnakeController& snake)
      : selection_(selection), snake_(snake) {}

  void Init() override;

private:
  void OnWordShown();

  SearchSelection selection_;
  Ref<SearchSelectionSnakeController> snake_;
};

}
