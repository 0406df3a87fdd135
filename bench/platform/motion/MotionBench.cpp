/*
 * Times the motion system in two ways: 300 tiles with four endless motions each, and 81 tiles
 * whose colour motions are replaced in every round. Board owns the engine and its images, and runs
 * one frame before the timing starts.
 */
#include <benchmark/benchmark.h>

#include "platform/frame/Engine.h"
#include "platform/motion/Animate.h"
#include "platform/motion/Sequence.h"
#include "platform/ui/Image.h"

namespace Platform {

namespace {

struct Board {
  Engine Running;
  std::vector<Image*> Tiles;

  explicit Board(int count) {
    for (int i = 0; i < count; i++) Tiles.push_back(&Running.Tree.Root().AddChild("Tile").Add<Image>());
    Running.Frame(0.016f);
  }
};

// A screen full of things that move, four ways each.
void AFrameOfMovingTiles(benchmark::State& state) {
  Board board(300);
  for (auto* tile : board.Tiles) {
    Animate(*tile).AnchoredPosition({100, 50}, 0.7f).Loop().BackAndForth();
    Animate(*tile).Rotation(360, 2).With(Ease::Linear).Loop();
    // The two parts follow each other, so one loop of the scale takes 0.7 seconds.
    Sequence(*tile).Append(Animate(*tile).Scale(1.2f, 0.3f)).Append(Animate(*tile).Scale(1, 0.4f)).Loop();
    Animate(*tile).Color(Color::Black, 0.5f).Loop().BackAndForth();
  }
  for (auto _ : state) board.Running.Frame(0.016f);
}
BENCHMARK(AFrameOfMovingTiles)->Unit(benchmark::kMicrosecond);

// Another cell is selected, and the whole sudoku takes new colours.
void ASelection(benchmark::State& state) {
  Board board(81);
  std::vector<Motion> running(81);
  bool dark = false;
  for (auto _ : state) {
    dark = !dark;
    for (size_t i = 0; i < 81; i++) {
      // In the first round these are default-constructed motions, so Kill has to accept those too.
      // Later, the old motion has run for only 0.016 of its 0.2 seconds.
      running[i].Kill();
      running[i] = Animate(*board.Tiles[i]).Color(dark ? Color::Black : Color::White, 0.2f).With(Ease::OutSine);
    }
    board.Running.Frame(0.016f);
  }
}
BENCHMARK(ASelection)->Unit(benchmark::kMicrosecond);

}

}
