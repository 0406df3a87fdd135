/*
 * Supplies the pictures for the tutorial of the hashtag game, for regular and hard puzzles. Each
 * step pairs a text with a function that draws into the given builder. Each picture makes its own
 * sample puzzle, so the swaps made for the solved board do not show in the others. All of them
 * draw through AddBoard, which returns the board so that single tiles can be changed afterwards.
 */
#include "mirel/games/hashtag/HashtagGame.h"

#include "mirel/games/hashtag/HashtagBoardController.h"
#include "mirel/games/hashtag/HashtagSample.h"
#include "mirel/games/hashtag/MovesView.h"
#include "mirel/widgets/tutorial/Samples.h"
#include "mirel/widgets/tutorial/TutorialPictures.h"
#include "pelto/text/TextKeys.h"
#include "platform/ui/CanvasGroup.h"

namespace Mirel::Hashtag {

namespace {

// The cells of the misplaced letters in the sample. They are named after the letters of the English sample.
constexpr HashtagCell K{0, 3}, S{4, 3}, T{1, 2}, A{1, 4}, D{3, 2}, J{4, 1}, I{3, 0};

HashtagPuzzle Sample() {
  Tutorial::Samples samples("Hashtag");
  auto puzzle = SamplePuzzle(samples.List("Words"));
  puzzle.Language = samples.Language;
  return puzzle;
}

HashtagBoardController& AddBoard(Builder& picture, const HashtagPuzzle& puzzle) {
  auto& board = HashtagBoardController::In(picture.Child("Grid", {.Grow = 1}));
  board.DrawBoard(puzzle.Tiles, puzzle.CultureInfo());
  return board;
}

void Scrambled(Builder picture) { AddBoard(picture, Sample()); }

void Swapping(Builder picture, HashtagSwipe swipe) {
  auto& board = AddBoard(picture, Sample());
  auto& dragged = board.TileOf(swipe.From);
  // No EndDrag follows, so the picture keeps the tile lifted, as in the middle of a drag.
  dragged.StartDrag();
  Vec2 way = board.TileOf(swipe.To).Place().LocalPosition() - dragged.Place().LocalPosition();
  // The body stops at 42% of the way between the two cells: if they are 200 units apart, it stands
  // 84 units from its own cell.
  dragged.Body().Place.SetAnchoredPosition(way * 0.42f);
  Tutorial::PointAt(picture, dragged.Body());
}

// Fades the tiles of all other colours.
auto Only(TileState state) {
  // The picture is drawn after Only has returned, so the state is captured by value.
  return [state](Builder picture) {
    auto puzzle = Sample();
    auto& board = AddBoard(picture, puzzle);
    for (auto& tile : puzzle.Tiles)
      if (tile.State != state) board.TileOf(tile.Cell()).Owner().Add<CanvasGroup>().SetAlpha(0.35f);
  };
}

void Solved(Builder picture) {
  auto puzzle = Sample();
  for (HashtagSwipe swipe : {HashtagSwipe{K, S}, {T, A}, {D, J}, {D, I}}) puzzle.SwipeTiles(swipe);
  MovesView::Add(picture).Show(puzzle.Moves(), puzzle.StartingMoves);
  AddBoard(picture, puzzle);
}

}

// Swapping also needs to know which tiles to show, so a lambda supplies them and leaves the
// builder as the one argument that a step takes.
Tutorial::PuzzleOnboardingConfig HashtagTutorials() {
  return {
      .Regular =
          {
              {TextKey::hashtag_tutorial_step_0, Scrambled},
              {TextKey::hashtag_tutorial_step_1, [](Builder picture) { Swapping(picture, {D, J}); }},
              {TextKey::hashtag_tutorial_step_2, Only(TileState::Correct)},
              {TextKey::hashtag_tutorial_step_3, Only(TileState::WrongPlace)},
              {TextKey::hashtag_tutorial_step_4, Only(TileState::DoesNotExist)},
              {TextKey::hashtag_tutorial_step_5, Solved},
          },
      .Hard =
          {
              {TextKey::hard_mode_hashtag_tutorial_step_1, Scrambled},
              {TextKey::hard_mode_hashtag_tutorial_step_2, [](Builder picture) { Swapping(picture, {T, A}); }},
          },
  };
}

}
