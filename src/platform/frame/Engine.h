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

// The running program. Only one engine exists at a time.
class Engine {
public:
  Engine();  // without a screen everything works but nothing is drawn
  explicit Engine(std::unique_ptr<Screen>);
  ~Engine();

  static Engine& Current();
  static bool Exists();
  // Ends the sleep of an idle program. Any thread may call this.
  static void Wake();

  // Draws only if anything has changed.
  void Frame(float seconds);
  // Advances the clock by time spent idle. Call it before handling the event that ended the sleep.
  void Sleep(double seconds);
  // Seconds until the next frame is needed if there is no input. Negative if none is needed.
  double Idle() const;

  // At the end of this frame, destroys all objects, routines and waits, then calls `begin`.
  void StartOver(std::function<void()> begin) { startOver_ = std::move(begin); }

  // While paused, the clock stands still and nothing is drawn.
  void SetPaused(bool);
  bool IsPaused() const { return paused_; }
  std::function<void(bool paused)> OnPauseChanged;
  bool Quitting = false;  // the program is about to end, so the next pause is the last one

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

  // Returns the only T of this run. It is created at first use and destroyed by StartOver.
  template <class T>
  T& Only() {
    auto& instance = singletons_[typeid(T)];
    if (!instance) instance = std::make_shared<T>();
    return *static_cast<T*>(instance.get());
  }

private:
  void Draw();
  void Clear();

  std::function<void()> startOver_;
  bool paused_ = false, wasPaused_ = false;
  std::map<std::type_index, std::shared_ptr<void>> singletons_;
};

}
