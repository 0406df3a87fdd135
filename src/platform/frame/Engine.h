#pragma once
#include <functional>
#include <map>
#include <memory>
#include <typeindex>

#include "platform/frame/Clock.h"
#include "platform/frame/WaitList.h"
#include "platform/frame/Workers.h"
#include "platform/input/Input.h"
#include "platform/motion/MotionList.h"
#include "platform/object/Stage.h"
#include "platform/scene/Scenes.h"

namespace Platform {

class Painter;
class Screen;

// One running program: its time, its tree, and all that waits. There is one at a time.
class Engine {
public:
  Engine();  // without a screen everything works but nothing is drawn
  explicit Engine(std::unique_ptr<Screen>);
  ~Engine();

  static Engine& Current();
  static bool Exists();
  // Ends the sleep of an idle program. From any thread.
  static void Wake();

  // Everything that happens between two pictures, and the picture if anything in it is new.
  void Frame(float seconds);
  // So much time went by without a frame, because nothing moved. To be told before what happens next begins anything.
  void Sleep(double seconds);
  // How long nothing will happen by itself, in seconds; negative when it never will.
  double Idle() const;

  // Runs at the end of this frame, after everything of the old run is gone: objects, routines and waits.
  void StartOver(std::function<void()> begin) { Begin = std::move(begin); }

  // While nobody can see the program its time stands still, and it draws nothing.
  void SetPaused(bool);
  bool IsPaused() const { return Paused; }
  std::function<void(bool paused)> OnPauseChanged;

  void Resize(Vec2 pixels);
  Vec2 ScreenSize{600, 1080};  // pixels
  int PicturesDrawn = 0;

  std::unique_ptr<Platform::Screen> Screen;
  std::unique_ptr<Painter> Pen;

  Clock Time;
  WaitList Waits;
  Workers Background;
  Stage Tree;
  MotionList Motions;
  Platform::Scenes Scenes;
  Platform::Input Input;

  // What there is one of in a run: made when it is first asked for, gone when the run ends.
  template <class T>
  T& Only() {
    auto& thing = Things[typeid(T)];
    if (!thing) thing = std::make_shared<T>();
    return *static_cast<T*>(thing.get());
  }

private:
  void Draw();
  void Clear();

  std::function<void()> Begin;
  bool Paused = false, WasPaused = false;
  std::map<std::type_index, std::shared_ptr<void>> Things;
};

}
