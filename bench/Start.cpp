#include <benchmark/benchmark.h>

#include "drive/Play.h"
#include "platform/draw/Screen.h"
#include "platform/frame/MainLoop.h"
#include "platform/net/HttpLine.h"

namespace Drive {

static const auto Folder = std::filesystem::temp_directory_path() / "mirel-bench-start";

// From nothing to the first screen that can be played, the server that comes along included.
static void Start(benchmark::State& state) {
  Arguments arguments({"measure", "--data", Folder, "--size", "600x1080"});
  {
    Play firstDay(arguments);
    firstDay.Do("home");
  }
  for (auto _ : state) {
    auto begin = std::chrono::steady_clock::now();
    Play play(arguments);
    HttpLine::SendWith(nullptr);  // the real line, as in the shipped game
    auto& game = play.Program();
    game.Running.Scenes.OnLoaded.Subscribe([](Node& scene, auto) {
      if (scene.Name == "Tab") MainLoop::Quit();
    });
    game.Run();
    state.SetIterationTime(std::chrono::duration<double>(std::chrono::steady_clock::now() - begin).count());
  }
  std::filesystem::remove_all(Folder);
}
BENCHMARK(Start)->UseManualTime()->Iterations(5)->Unit(benchmark::kMillisecond);

// The limit.
static void OpenAWindow(benchmark::State& state) {
  for (auto _ : state) {
    Engine engine(Screen::Open({.Title = "Mirel", .Width = 600, .Height = 1080, .Hidden = true}));
    engine.Frame(0);
    engine.Screen->Present();
  }
}
BENCHMARK(OpenAWindow)->UseRealTime()->Unit(benchmark::kMillisecond);

}
