#include <benchmark/benchmark.h>

#include "platform/type/TextLayout.h"

namespace Platform {

namespace {

// A counter in the header: new text in every frame.
void ALabelOfTwentyLetters(benchmark::State& state) {
  TextLayout layout;
  const char* texts[] = {"Daily crossword 1240", "Daily crossword 1241"};
  for (int frame = 0; auto _ : state) {
    layout.Write(texts[frame++ % 2], {});
    layout.Fit({300, 30});
    benchmark::DoNotOptimize(layout.Runs().data());
  }
}
BENCHMARK(ALabelOfTwentyLetters);

// A dialog's message that looks for its size.
void AParagraphThatFindsItsSize(benchmark::State& state) {
  std::string text;
  for (int i = 0; i < 10; ++i) text += "Solve <b>three</b> puzzles today to keep your <color=#F2643D>flame</color>. ";
  TextLayout layout;
  layout.Write(text, {.AutoSize = true, .MinSize = 9, .MaxSize = 40});
  for (float width = 350; auto _ : state) {
    layout.Fit({width = 800 - width, 300});
    benchmark::DoNotOptimize(layout.Runs().data());
  }
}
BENCHMARK(AParagraphThatFindsItsSize);

// What a label that stays as it is costs to draw again.
void ALabelDrawnAgain(benchmark::State& state) {
  TextLayout layout("Daily crossword 1240", {}, {300, 30});
  for (auto _ : state) benchmark::DoNotOptimize(layout.Runs().data());
}
BENCHMARK(ALabelDrawnAgain);

// The log console: a hundred long entries, written anew with each line.
void AConsoleFullOfText(benchmark::State& state) {
  std::string text;
  for (int i = 0; i < 100; ++i)
    text +=
        fmt::format("<color={}>{:05} {}</color>\n", i % 2 ? "red" : "white", i, std::string(300, char('a' + i % 26)));
  for (TextLayout layout; auto _ : state) {
    text[text.size() - 10] ^= 1;
    layout.Write(text, {});
    layout.Fit({500, 0});
    benchmark::DoNotOptimize(layout.Runs().data());
  }
}
BENCHMARK(AConsoleFullOfText)->Unit(benchmark::kMicrosecond);

}

}
