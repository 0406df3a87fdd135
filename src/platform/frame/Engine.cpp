#include "platform/frame/Engine.h"

#include "platform/layout/Layout.h"
#include "platform/object/Node.h"

namespace Platform {

namespace {

Engine* Now = nullptr;

}

Engine::Engine() : Waits(Time) { Now = this; }

Engine::~Engine() {
  Tree.Root().DestroyChildren();
  LiveRoutine::EndAll();
  Now = nullptr;
}

Engine& Engine::Current() {
  if (!Now) throw std::logic_error("No engine runs.");
  return *Now;
}

bool Engine::Exists() { return Now; }

void Engine::Wake() {}

void Engine::Frame(float seconds) {
  Time.Advance(seconds);
  Waits.RunPosted();
  Tree.StartNew();
  Tree.EachFrame();
  Background.ResumeFinished();
  Waits.RunFrame();
  Tree.AfterEachFrame();
  Layout::Update();
  Waits.RunEndOfFrame();
  Tree.ForgetDestroyed();
}

}
