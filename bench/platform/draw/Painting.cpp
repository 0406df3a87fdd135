#include <GLES3/gl3.h>
#include <benchmark/benchmark.h>

#include "platform/draw/Painter.h"
#include "platform/type/TextLayout.h"

namespace Platform {

// A thousand boxes and a thousand labels, each somewhere else in every frame.
static void PaintMoving(benchmark::State& state) {
  auto screen = Screen::Open({.Width = 1080, .Height = 1920, .Hidden = true});
  Painter painter(*screen);
  TextLayout label("Crossword", {.Size = 17}, {100, 30});
  BoxStyle box{.Radius = 9, .Fill = Color::White, .Border = {2, Color::Black}, .Lip = {4, Color::Black}};

  auto draw = [&](int frame) {
    painter.Begin(Color::White);
    for (int i = 0; i < 1000; ++i) {
      auto place =
          Matrix::Of({float((i * 37 + frame * 3) % 1000), float((i * 91 + frame * 5) % 1800)}, 0, {1.8f, 1.8f});
      painter.Box(place, {0, 0, 60, 40}, box);
      for (auto& run : label.Runs()) painter.Glyphs(place, run.Glyphs, run.Color);
    }
    painter.End();
  };
  draw(0);

  // The graphics card's work is left out: here the processor may be doing it.
  if (state.range(0)) glEnable(GL_RASTERIZER_DISCARD);
  int frame = 0;
  for (auto _ : state) draw(++frame);
  state.counters["calls"] = painter.Count().Calls;
  state.counters["items"] = painter.Count().Items;
}
BENCHMARK(PaintMoving)->ArgName("withoutCard")->Arg(1)->Arg(0)->Unit(benchmark::kMillisecond);

}
