/*
 * Drives an Engine with SDL. Each turn waits until a frame is due or an event ends the sleep,
 * handles the queued events, runs one frame and presents it if something was drawn. Idle time goes
 * to Sleep and the rest to Frame, so no second counts twice. Events become the engine's own input,
 * with positions in pixels from the bottom left. A quit event sets Quitting, and the loop ends
 * after that turn.
 */
#include "platform/frame/MainLoop.h"

#include <SDL.h>

#include "platform/draw/Screen.h"
#include "platform/frame/Engine.h"
#include "platform/text/Letters.h"

namespace Platform {

namespace {

double Seconds() { return double(SDL_GetPerformanceCounter()) / double(SDL_GetPerformanceFrequency()); }

// Converts a position from SDL, which counts points from the top of the window, to pixels from the bottom.
Vec2 Pixel(const Engine& engine, float x, float y) {
  // With a density of 2 and a height of 1000 pixels, y = 100 points becomes 1000 - 200 = 800.
  float density = engine.Screen->Density();
  return {x * density, engine.ScreenSize.Y - y * density};
}

bool IsOneOf(Uint8 event, auto... wanted) { return ((event == wanted) || ...); }

// Returns the letter for a shortcut. On a keyboard without Latin letters, the position of the key decides.
SDL_Keycode LatinKey(const SDL_Keysym& key) {
  // Codes below 0x80 are ASCII. Those with the mask stand for keys without a character, such as
  // the arrows.
  bool isLatin = key.sym < 0x80 || key.sym & SDLK_SCANCODE_MASK;
  bool isLetter = key.scancode >= SDL_SCANCODE_A && key.scancode <= SDL_SCANCODE_Z;
  // On a Cyrillic layout, the key in the place of C is two scancodes after A, so it becomes SDLK_a
  // + 2, which is SDLK_c.
  return isLatin || !isLetter ? key.sym : int(SDLK_a) + int(key.scancode) - int(SDL_SCANCODE_A);
}

// The text that a key types comes right after the key. SDL names a key of the upper row after its figure in any case.
char HiddenFigure(const SDL_Keysym& key) {
  bool isInRow = key.scancode >= SDL_SCANCODE_1 && key.scancode <= SDL_SCANCODE_0;
  SDL_Event next;
  // Only peeks, so the text stays in the queue and Handle still gets it.
  bool hasText = SDL_PeepEvents(&next, 1, SDL_PEEKEVENT, SDL_TEXTINPUT, SDL_TEXTINPUT) > 0;
  // On a French layout the key of 1 types "&" without Shift, so the figure is returned. On a US
  // layout the text "1" is already waiting, and returning the figure too would report it twice.
  bool typesIt = (hasText && IsDigit(next.text.text[0])) || key.mod & KMOD_SHIFT;
  // SDL numbers these keys from 1 to 9 and then 0, so the key of 0 has index 9.
  return isInRow && !typesIt ? "1234567890"[key.scancode - SDL_SCANCODE_1] : '\0';
}

KeyPress Press(const SDL_Keysym& key, bool repeats = false) {
  static const std::map<SDL_Keycode, Key> known = {
      {SDLK_ESCAPE, Key::Escape}, {SDLK_AC_BACK, Key::Escape},
      {SDLK_RETURN, Key::Enter},  {SDLK_KP_ENTER, Key::Enter},
      {SDLK_TAB, Key::Tab},       {SDLK_BACKSPACE, Key::Backspace},
      {SDLK_DELETE, Key::Delete}, {SDLK_LEFT, Key::Left},
      {SDLK_RIGHT, Key::Right},   {SDLK_UP, Key::Up},
      {SDLK_DOWN, Key::Down},     {SDLK_HOME, Key::Home},
      {SDLK_END, Key::End},       {SDLK_a, Key::A},
      {SDLK_c, Key::C},           {SDLK_n, Key::N},
      {SDLK_v, Key::V},           {SDLK_x, Key::X},
  };
  auto found = known.find(LatinKey(key));
  return {found == known.end() ? Key::Other : found->second, bool(key.mod & KMOD_SHIFT), bool(key.mod & KMOD_CTRL),
          repeats, HiddenFigure(key)};
}

}

MainLoop::MainLoop(Engine& engine) : engine_(engine) {}

void MainLoop::Quit() {
  // Takes the same way as closing the window, so pause listeners are called. The event also wakes
  // a sleeping loop.
  SDL_Event quit{.type = SDL_QUIT};
  SDL_PushEvent(&quit);
}

void MainLoop::Run() {
  double last = Seconds();
  while (!engine_.Quitting) {
    bool slept = Wait(last);
    double now = Seconds();
    // Moves `last` forward, so that Frame measures only the time since waking. After 5 s of sleep
    // and 5 ms of events, Sleep gets 5 and Frame 0.005. Frame alone would cut the whole to
    // Clock::LongestFrame.
    if (slept) engine_.Sleep(now - std::exchange(last, now));
    SDL_Event event;
    while (SDL_PollEvent(&event)) Handle(event);

    now = Seconds();
    int drawn = engine_.PicturesDrawn;
    engine_.Frame(float(now - std::exchange(last, now)));
    if (engine_.PicturesDrawn != drawn) engine_.Screen->Present();
  }
}

// Returns true if the program was idle and slept until an event or a timer.
bool MainLoop::Wait(double since) {
  // Without a limit, a very long idle time in milliseconds would not fit into int.
  constexpr double LongestSleep = 3600;
  double idle = engine_.Idle();
  // At 60 frames per second a frame is due 16.7 ms after the last. If 16 ms of that remain, an
  // idle time of 0.01 s just waits for the frame, while 2 s becomes a sleep.
  double due = since + 1.0 / FrameRate;
  double rest = std::max(due - Seconds(), 0.0);
  // With null, SDL leaves the event in the queue for Run to handle. The extra millisecond below
  // makes up for the fraction that int cuts off, or the loop could wake just before the moment.
  if (idle < 0)
    SDL_WaitEvent(nullptr);
  else if (idle > rest)
    SDL_WaitEventTimeout(nullptr, int(std::min(idle, LongestSleep) * 1000) + 1);
  else
    WaitForFrame(due);
  return idle < 0 || idle > rest;
}

// An answer from another thread starts the next frame early. Otherwise each of several reads would take a frame.
void MainLoop::WaitForFrame(double due) {
  SDL_Event event;
  while (!engine_.Quitting) {
    int milliseconds = int((due - Seconds()) * 1000);
    // Unlike the calls in Wait, this takes the event out of the queue, so it must be handled here.
    // With less than 1 ms left the frame starts at once.
    if (milliseconds <= 0 || !SDL_WaitEventTimeout(&event, milliseconds)) return;
    if (event.type == SDL_USEREVENT) return;
    Handle(event);
  }
}

void MainLoop::Handle(const SDL_Event& event) {
  auto& input = engine_.Input;
  auto mouse = [&](auto& e) { return Pixel(engine_, float(e.x), float(e.y)); };
  // SDL gives fingers as shares of the window, counted from the top: (0.5, 0.25) in 600 x 1080
  // pixels becomes (300, 810).
  auto finger = [&](auto& e) { return Vec2{e.x * engine_.ScreenSize.X, (1 - e.y) * engine_.ScreenSize.Y}; };
  // Pointer 0 is the mouse, so finger 0 becomes 1.
  auto fingerId = [](auto& e) { return int(e.fingerId) + 1; };

  switch (event.type) {
    case SDL_QUIT:
      engine_.Quitting = true;
      engine_.SetPaused(true);  // pause listeners save their state
      break;
    case SDL_WINDOWEVENT:
      // Events from closed windows are ignored.
      if (event.window.windowID != SDL_GetWindowID(engine_.Screen->Window)) break;
      if (event.window.event == SDL_WINDOWEVENT_SIZE_CHANGED) engine_.Resize(engine_.Screen->Size());
      if (event.window.event == SDL_WINDOWEVENT_EXPOSED) Stage::Redraw();
      // This position lies outside the window, so the mouse no longer points at anything in it.
      if (event.window.event == SDL_WINDOWEVENT_LEAVE) input.Move(0, PointerDevice::Mouse, {-1, -1});
      if (IsOneOf(event.window.event, SDL_WINDOWEVENT_HIDDEN, SDL_WINDOWEVENT_MINIMIZED)) engine_.SetPaused(true);
      if (IsOneOf(event.window.event, SDL_WINDOWEVENT_SHOWN, SDL_WINDOWEVENT_RESTORED)) engine_.SetPaused(false);
      break;
    case SDL_MOUSEMOTION:
      // SDL also reports touches as mouse events. They are skipped here and at the buttons, since
      // the finger events below already cover them.
      if (event.motion.which != SDL_TOUCH_MOUSEID) input.Move(0, PointerDevice::Mouse, mouse(event.motion));
      break;
    case SDL_MOUSEBUTTONDOWN:
      if (event.button.which != SDL_TOUCH_MOUSEID && event.button.button == SDL_BUTTON_LEFT)
        input.Press(0, PointerDevice::Mouse, mouse(event.button));
      break;
    case SDL_MOUSEBUTTONUP:
      if (event.button.which != SDL_TOUCH_MOUSEID && event.button.button == SDL_BUTTON_LEFT)
        input.Release(0, PointerDevice::Mouse, mouse(event.button));
      break;
    case SDL_KEYDOWN:
      keyRepeats_ = event.key.repeat;
      input.KeyDown(Press(event.key.keysym, keyRepeats_));
      break;
    case SDL_KEYUP: input.KeyUp(Press(event.key.keysym).Which); break;
    case SDL_TEXTINPUT:
      // Text typed with these keys held belongs to a shortcut. The right Alt key is left out,
      // because many layouts need it to type characters.
      if (!(SDL_GetModState() & (KMOD_CTRL | KMOD_LALT | KMOD_GUI))) input.Type(event.text.text, keyRepeats_);
      break;
    case SDL_MOUSEWHEEL: input.Wheel({event.wheel.preciseX, event.wheel.preciseY}); break;
    case SDL_FINGERDOWN: input.Press(fingerId(event.tfinger), PointerDevice::Touch, finger(event.tfinger)); break;
    case SDL_FINGERMOTION: input.Move(fingerId(event.tfinger), PointerDevice::Touch, finger(event.tfinger)); break;
    case SDL_FINGERUP: input.Release(fingerId(event.tfinger), PointerDevice::Touch, finger(event.tfinger)); break;
  }
}

}
