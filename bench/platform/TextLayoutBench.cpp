#include <benchmark/benchmark.h>

#include "platform/type/TextLayout.h"

using namespace Platform;

// A counter in the header: new text in every frame.
static void LabelOfTwentyLetters(benchmark::State& state) {
  TextLayout layout;
  const char* texts[] = {"Daily crossword 1240", "Daily crossword 1241"};
  for (int frame = 0; auto _ : state) {
    layout.Write(texts[frame++ % 2], {});
    layout.Fit({300, 30});
    benchmark::DoNotOptimize(layout.Runs().data());
  }
}
BENCHMARK(LabelOfTwentyLetters);

// A dialog's message that looks for its size.
static void ParagraphThatFindsItsSize(benchmark::State& state) {
  std::string text;
  for (int i = 0; i < 10; ++i) text += "Solve <b>three</b> puzzles today to keep your <color=#F2643D>flame</color>. ";
  TextLayout layout;
  layout.Write(text, {.AutoSize = true, .MinSize = 9, .MaxSize = 40});
  for (float width = 400; auto _ : state) {
    layout.Fit({width = 800 - width, 300});
    benchmark::DoNotOptimize(layout.Runs().data());
  }
}
BENCHMARK(ParagraphThatFindsItsSize);

// What a label that stays as it is costs to draw again.
static void LabelDrawnAgain(benchmark::State& state) {
  TextLayout layout("Daily crossword 1240", {}, {300, 30});
  for (auto _ : state) benchmark::DoNotOptimize(layout.Runs().data());
}
BENCHMARK(LabelDrawnAgain);
