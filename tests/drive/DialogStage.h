/*
 * Gives dialog tests a running game, a way to wait for tasks and a text that records callbacks.
 * Screen is empty until OpenNotice has pushed the notice, whose set-up fills it. Actions made by
 * Note write to Outcome through `this`, so they mustn't run after the fixture is gone.
 */
#pragma once
#include "drive/Play.h"
#include "mirel/app/Application.h"
#include "mirel/widgets/dialogs/BasicModalController.h"
#include "pelto/scene/SceneManager.h"

namespace Drive {

using namespace Mirel;

// A running game in which dialogs open above a notice, which stands for any screen.
struct DialogStage : testing::Test {
  void Do(std::initializer_list<std::string> lines) {
    for (const auto& line : lines) ASSERT_TRUE(Game.Do(line)) << line;
  }
  template <class T>
  T Await(Task<T> task) {
    // The task advances only while the game runs, so WaitFor keeps it running until the result can
    // be taken.
    EXPECT_TRUE(Game.WaitFor([&] { return task.Done(); }));
    return task.await_resume();
  }

  void OpenNotice() {
    auto setUp = [this](Dialogs::BasicModalController& notice) {
      notice.Init({.Title = "Notice"});
      Screen = notice.Scene;
    };
    auto& scenes = Game.Program().Running.Tree.Root().FindBelow<Application>()->GetManager<SceneManager>();
    Await(scenes.PushOverlay(LegacyModalSceneData("Notice", Dialogs::BasicModalTemplate, setUp)));
  }
  Action Note(std::string what) {
    return [=, this] { Outcome += what; };
  }

  Play Game{Arguments({"drive", "--size", "270x480"})};
  Ref<Dialogs::LegacyModalScene> Screen;
  std::string Outcome;
};

}
