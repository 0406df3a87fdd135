/*
 * Drives an Engine by hand or through MainLoop to check what pausing, quitting and held keys do.
 * SDL events are pushed before the loop runs, so Run finds them waiting and ends at the quit.
 */
#include <SDL.h>

#include "platform/frame/Engine.h"
#include "platform/frame/MainLoop.h"
#include "platform/frame/Wait.h"

namespace Platform {

TEST(Pause, StopsTime) {
  Engine engine;
  std::vector<bool> told;
  engine.OnPauseChanged = [&](bool paused) { told.push_back(paused); };
  auto wait = [](this auto) -> Task<> { co_await Seconds(1); }();

  engine.SetPaused(true);
  // Pausing twice is told once, so `told` ends as true, false.
  engine.SetPaused(true);
  engine.Frame(100);
  EXPECT_LT(engine.Idle(), 0) << "it can sleep until somebody comes";
  engine.SetPaused(false);
  engine.Frame(100);  // the time away, up to the moment of the return
  EXPECT_FALSE(wait.Done());
  EXPECT_EQ(told, (std::vector{true, false}));

  // Eleven frames of 0.1 s instead of ten, so that rounding cannot leave the wait just short of
  // its second.
  for (int i = 0; i < 11; i++) engine.Frame(0.1f);
  EXPECT_TRUE(wait.Done());
}

TEST(Pause, ComesBeforeTheEnd) {
  SDL_InitSubSystem(SDL_INIT_EVENTS);
  Engine engine;
  bool told = false;
  engine.OnPauseChanged = [&](bool paused) { told = paused; };
  MainLoop::Quit();
  MainLoop(engine).Run();
  SDL_QuitSubSystem(SDL_INIT_EVENTS);
  EXPECT_TRUE(told);
}

// What the window tells of a key that is held down.
TEST(Keys, AHeldLetterIsTypedOnce) {
  SDL_InitSubSystem(SDL_INIT_EVENTS);
  Engine engine;
  std::string typed;
  engine.Input.OnTyped.Subscribe([&](std::string_view text) { typed += text; });
  // The first press types "a"; the two repeats bring the same text event again, and it must be
  // dropped.
  for (Uint8 repeats : {0, 1, 1}) {
    SDL_Event key{.key = {.type = SDL_KEYDOWN, .repeat = repeats}}, text{.text = {.type = SDL_TEXTINPUT, .text = "a"}};
    SDL_PushEvent(&key);
    SDL_PushEvent(&text);
  }
  MainLoop::Quit();
  MainLoop(engine).Run();
  SDL_QuitSubSystem(SDL_INIT_EVENTS);
  EXPECT_EQ(typed, "a");
}

}
