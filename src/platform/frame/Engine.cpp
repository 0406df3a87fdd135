/*
 * Owns the parts of the running program and takes them through each frame in a fixed order: clock,
 * posted work, components, finished background work, waits, motions, layout, drawing, end-of-frame
 * waits and clean-up. Idle tells how long the next frame can wait, and Sleep adds the time spent
 * waiting. A single pointer lets code without a reference find the engine. Both a restart and the
 * destructor empty the parts through Clear.
 */
#include "platform/frame/Engine.h"

#include <SDL.h>

#include "platform/draw/Painter.h"
#include "platform/draw/Screen.h"
#include "platform/layout/Layout.h"
#include "platform/object/Guarded.h"
#include "platform/scene/Camera.h"
#include "platform/scene/Canvas.h"
#include "platform/scene/Drawing.h"

namespace Platform {

namespace {

Engine* CurrentEngine = nullptr;

}

Engine::Engine() : Engine(nullptr) {}

// Pen is made from the member Screen, which is declared earlier and so already holds the moved
// pointer.
Engine::Engine(std::unique_ptr<Platform::Screen> screen)
    : Screen(std::move(screen)), Pen(Screen ? std::make_unique<Painter>(*Screen) : nullptr), Waits(Time) {
  if (Screen) ScreenSize = Screen->Size();
  CurrentEngine = this;
}

Engine::~Engine() {
  // Comes before the pointer is reset, so that code ended by Clear can still call Engine::Current.
  Clear();
  CurrentEngine = nullptr;
}

void Engine::Clear() {
  OnPauseChanged = nullptr;
  Tree.Root().DestroyChildren();
  LiveRoutine::EndAll();
  Motions.KillAll();
  Tree.TakeDestroyed();
  singletons_.clear();
  Background.Finish();  // the next run must find everything that this one saves
  Waits.Clear();        // must be last, because the steps above may post actions
  Input = {};
  Scenes.OnLoaded.Clear();
  Scenes.OnActiveChanged.Clear();
}

Engine& Engine::Current() {
  if (!CurrentEngine) throw std::logic_error("No engine runs.");
  return *CurrentEngine;
}

bool Engine::Exists() { return CurrentEngine; }

void Engine::Wake() {
  if (!SDL_WasInit(SDL_INIT_EVENTS)) return;
  // MainLoop::WaitForFrame returns at this event, so the next frame starts early.
  SDL_Event wake{.type = SDL_USEREVENT};
  SDL_PushEvent(&wake);
}

void Engine::Frame(float seconds) {
  // The first frame after a pause also counts as 0 seconds, because `seconds` may still contain
  // the pause. The second one counts in full.
  bool clockStopped = std::exchange(wasPaused_, paused_) || paused_;
  Time.Advance(clockStopped ? 0 : seconds);
  Waits.RunPosted();
  Tree.StartNew();
  Tree.EachFrame();
  Background.ResumeFinished();
  Waits.RunFrame();
  Motions.Advance(Time);
  Tree.AfterEachFrame();
  Tree.StartNew();  // components added in this frame start before they are drawn
  Guarded("The layout failed", Layout::Update);
  Guarded("The picture failed", [this] { Draw(); });
  Waits.RunEndOfFrame();
  auto destroyed = Tree.TakeDestroyed();
  if (!destroyed.empty()) Motions.EndOrphans();

  // Emptied before `begin` runs, so `begin` may itself call StartOver, which then takes effect at
  // the end of the next frame.
  if (auto begin = std::exchange(startOver_, nullptr)) {
    Clear();
    Guarded("The program could not begin", begin);
  }
}

double Engine::Idle() const {
  if (paused_) return Waits.WantFrame() ? 0 : -1;
  bool busy = Tree.AnyoneWantsFrames() || Motions.Busy(Time) || Tree.NeedsDrawing || (Pen && Pen->Unsettled());
  return busy ? 0 : Waits.UntilNext();
}

void Engine::Sleep(double seconds) {
  if (!paused_) Time.Pass(seconds);
}

void Engine::SetPaused(bool paused) {
  // Hiding a window can send several events. Only the first one reaches the listener.
  if (std::exchange(paused_, paused) == paused) return;
  if (paused) Input.CancelAll();
  Stage::Redraw();
  if (OnPauseChanged) Guarded("A pause went wrong", OnPauseChanged, paused);
}

void Engine::Resize(Vec2 pixels) {
  if (ScreenSize == pixels || pixels.X <= 0 || pixels.Y <= 0) return;  // some systems report size 0 when hidden
  ScreenSize = pixels;
  Canvas::FitAll();
  Stage::Redraw();
}

void Engine::Draw() {
  // Returns before NeedsDrawing is cleared, so a request made during the pause is still there
  // afterwards.
  if (paused_) return;
  bool wanted = std::exchange(Tree.NeedsDrawing, false) || (Pen && Pen->Unsettled());
  if (!Pen || !wanted || !Screen->Watched) return;
  PicturesDrawn++;

  auto* camera = Camera::Main();
  Pen->Begin(camera ? camera->Ground : Color::Black);
  Drawing::Everything(*Pen);
  Pen->End();
}

}
