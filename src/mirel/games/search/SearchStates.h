#pragma once
#include "mirel/games/search/SearchPuzzleScene.h"

namespace Mirel::Search {

// Waits for the first tile of a selection. It lies below all other states.
class SearchTouchFirstTileState : public Play::StateOf<SearchPuzzleScene, Play::PlayState> {
public:
  void StartWordSelection(Vec2 point);
  void OnClickShowHint();

private:
  void ShowHint(bool watchedAd);
};

// The snake follows the finger.
class SearchSelectWordState : public Play::StateOf<SearchPuzzleScene> {
public:
  explicit SearchSelectWordState(SearchSelection selection) : selection_(selection) {}

  void Init() override;

  void UpdateWordSelection(Vec2 point);
  void EndWordSelection(Vec2 point);
  void CancelSelection();

private:
  SearchSelection selection_;
  Ref<SearchSelectionSnakeController> snake_;
};

// Judges a selection. After a word that is right, it lasts until the snake has blinked.
class SearchValidateBoardState : public Play::StateOf<SearchPuzzleScene> {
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
