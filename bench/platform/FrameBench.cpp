/*
 * Times the processor's part of frames in which 1,000 boxes with labels move at once. The tree is
 * built and drawn once before the loop, so the cost of the first frame stays out. After that the
 * driver is told to drop all shapes before they are rasterised, while the engine still issues its
 * drawing calls.
 */
#include <GLES3/gl3.h>
#include <benchmark/benchmark.h>

#include "platform/draw/Painter.h"
#include "platform/draw/Screen.h"
#include "platform/frame/Engine.h"
#include "platform/scene/Camera.h"
#include "platform/scene/Canvas.h"
#include "platform/ui/Box.h"
#include "platform/ui/Label.h"

namespace Platform {

namespace {

constexpr int Things = 1000;  // each a box with a label: twice as many are drawn

// Processor time of a whole frame: tree, layout and drawing, without the graphics card's part.
void AScreenInMotion(benchmark::State& state) {
  Engine engine(Screen::Open({.Width = 600, .Height = 1080, .Hidden = true}));
  auto& root = engine.Tree.Root();
  root.AddChild("Camera").Add<Camera>();
  auto& sheet = root.AddChild("Sheet");
  sheet.Add<Canvas>();
  for (int i = 0; i < Things; i++) {
    auto& card = sheet.AddChild("Card");
    card.Place.SetSize({90, 40});
    card.Add<Box>(BoxStyle{.Radius = 9, .Fill = Color::White, .Border = {.Width = 2, .Paint = Color::Black}});
    auto& text = card.AddChild("Text");
    text.Place.Fill();
    text.Add<Label>("word " + std::to_string(i % 40), TextStyle{.Size = 17, .Align = Alignment::Center});
  }

  engine.Frame(0.1f);
  glEnable(GL_RASTERIZER_DISCARD);
  int frame = 0;
  for (auto _ : state) {
    float turn = float(++frame) * 0.05f;
    // Braces evaluate from left to right, so the sine sees i before the cosine's i++ raises it.
    // Written as ordinary function arguments, that order would not be guaranteed.
    for (int i = 0; auto& card : sheet.Children())
      card->Place.SetAnchoredPosition({std::sin(turn + float(i)) * 250, std::cos(turn * 0.7f + float(i++)) * 480});
    engine.Frame(1.0f / 60);
  }
  state.counters["draw calls"] = engine.Pen->Count().Calls;
  state.counters["items"] = engine.Pen->Count().Items;
}
BENCHMARK(AScreenInMotion)->Unit(benchmark::kMillisecond);

}

}
