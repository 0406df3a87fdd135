/*
 * Builds a running engine with the nodes that a SceneManager needs: application, camera, back and
 * alert managers and a persistent scene. The constructor makes them in the order in which they
 * depend on each other, and a test then steps frames and reads what was noted or logged. The
 * application stands in as the finder of managers and can write scene events into a book.
 */
#pragma once
#include "pelto/alert/AlertManager.h"
#include "pelto/scene/DefineScene.h"
#include "pelto/scene/SceneManager.h"
#include "platform/log/Log.h"
#include "platform/scene/Camera.h"

// What screens need around them, and a book of all that happens.
namespace Pelto {

using Book = std::vector<std::string>;

class TestApplication : public Component, public IApplication {
public:
  Book* Notes = nullptr;
  SceneManager* Scenes = nullptr;

  void OpenUrl(const std::string&) override {}
  Task<> SceneWillLoad(BaseScene& scene) override { return Note("will load", scene); }
  Task<> SceneWillAppear(BaseScene& scene) override { return Note("will appear", scene); }
  Task<> SceneDidAppear(BaseScene& scene) override { return Note("did appear", scene); }
  Task<> SceneWillDisappear(BaseScene& scene) override { return Note("will disappear", scene); }
  Task<> SceneDidDisappear(BaseScene& scene) override { return Note("did disappear", scene); }

protected:
  IService& FindService(const std::type_info&) const override { throw std::logic_error("no service"); }
  // Whatever type is asked for, the scene manager is the answer, so screens here can't ask for
  // another manager.
  IManager& FindManager(const std::type_info&) const override { return *Scenes; }
  Component& FindPersistentObject(const std::type_info&) const override { throw std::logic_error("no object"); }

private:
  // The task is already done when returned, so the application never holds up a change.
  Task<> Note(const char* what, BaseScene& scene) {
    if (Notes) Notes->push_back(scene.Name() + " " + what);
    return Ready();
  }
};

class TestStage {
public:
  TestStage() {
    LogBefore = Log::ListenWith([this](LogType type, std::string_view text) {
      if (type == LogType::Exception || type == LogType::Error) Errors.emplace_back(text);
    });
    auto& root = Running.Scenes.Persistent();
    App = &root.AddChild("TavApplication").Add<TestApplication>();
    auto& application = App->Owner();
    auto& camera = application.AddChild("MainCamera").Add<Camera>();
    Back = &application.AddChild("BackManager").Add<BackManager>();
    Alerts = &application.AddChild("MainAlertManager").Add<AlertManager>().Init(*App, *Back);
    auto& ddol = application.AddChild("Ddol").AddChild("DdolScene").Add<PersistentScene>();
    Scenes = &application.AddChild("SceneManager").Add<SceneManager>();
    Scenes->Init({App, *Back, *Alerts, camera}, ddol);
    // Comes last because the manager needs the application first. FindManager dereferences this
    // pointer and must not be called earlier.
    App->Scenes = Scenes;
  }
  // The listener holds this object, so it has to go before Errors does; the engine is destroyed
  // even later and may still log.
  ~TestStage() { Log::ListenWith(LogBefore); }

  void Frames(int count) {
    while (count-- > 0) Running.Frame(1.0f / 60);
  }
  // Past the time in which a second tap doesn't count.
  void GoBack() {
    // Thirty frames of a sixtieth make half a second.
    Running.Input.KeyDown({Key::Escape});
    Running.Input.KeyUp(Key::Escape);
    Frames(30);
  }

  Engine Running;
  TestApplication* App;
  BackManager* Back;
  AlertManager* Alerts;
  SceneManager* Scenes;
  std::vector<std::string> Errors;

private:
  class PersistentScene : public BaseScene {};
  Log::Listener LogBefore;
};

}
