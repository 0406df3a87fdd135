/*
 * Keeps the stacks of screen data and makes the shown screen match the top of the last stack. The
 * public functions only describe a change; Navigate starts it, ChangeStacks waits for its turn,
 * and ChangeMainScene edits the stacks, closes the old screen and builds the new one. If that
 * fails, the old stacks are restored, and the previous screen is built again if it was already
 * closed.
 */
#include "pelto/scene/SceneManager.h"

#include "pelto/scene/Tolerated.h"
#include "platform/object/Node.h"

namespace Pelto {

namespace {

// The top goes last: {A, B} with top C gives {A, B, C}, and C is shown.
template <class T>
std::vector<T> WithTop(std::vector<T> below, T top) {
  below.push_back(std::move(top));
  return below;
}

template <class T>
void Append(std::vector<T>& list, const std::vector<T>& more) {
  list.insert(list.end(), more.begin(), more.end());
}

}

SceneManager& SceneManager::Init(const SceneSurroundings& surroundings, BaseScene& ddolScene) {
  if (ddolScene_) throw std::logic_error("SceneManager already initialized");
  Owner().Name = "SceneManager";
  // The thread that calls Init is the one from which changes are accepted later.
  mainThread_ = std::this_thread::get_id();
  transitions_ = Owner().Add<SceneTransitions>();
  lifecycle_.Surroundings = surroundings;
  lifecycle_.Transitions = transitions_;
  // SetUp reads the surroundings, so they are assigned first. The empty Opening leaves the
  // persistent scene without data.
  lifecycle_.SetUp(ddolScene, *ddolScene.Owner().Parent(), {});
  ddolScene_ = std::static_pointer_cast<BaseScene>(ddolScene.shared_from_this());
  return *this;
}

// The persistent scene finishes its four hooks before the first screen is requested. If one of
// them throws, no screen is pushed.
Task<> SceneManager::StartFirstScene(Shared<ISceneData> firstScene) {
  for (auto hook : {&BaseScene::Load, &BaseScene::DidLoad, &BaseScene::WillAppear, &BaseScene::DidAppear})
    co_await lifecycle_.Call(ddolScene_, hook, HookPhase::AfterChange);
  PushStack({firstScene});
}

void SceneManager::Push(Shared<ISceneData> top, Progress progress, SceneDataStack below) {
  Navigate({.Screens = WithTop(below, top), .Progress = progress});
}
void SceneManager::Pop(Result result, Progress progress) {
  Navigate({.Removes = Navigation::Screen, .ResultForNext = result, .Progress = progress});
}
void SceneManager::Replace(Shared<ISceneData> top, Progress progress, SceneDataStack below) {
  Navigate({.Removes = Navigation::Screen, .Screens = WithTop(below, top), .Progress = progress});
}

void SceneManager::PushStack(SceneDataStack top, Progress progress, std::vector<SceneDataStack> below) {
  Navigate({.Stacks = WithTop(below, top), .Progress = progress});
}
void SceneManager::PopStack(Result result, Progress progress) {
  Navigate({.Removes = Navigation::Stack, .ResultForNext = result, .Progress = progress});
}
void SceneManager::ReplaceStack(SceneDataStack top, Progress progress, std::vector<SceneDataStack> below) {
  Navigate({.Removes = Navigation::Stack, .Stacks = WithTop(below, top), .Progress = progress});
}

void SceneManager::Navigate(Navigation change) {
  ExceptIfNotOnMainThread();
  // The current screen is noted now, before the wait for a turn, as the one the request was meant
  // for.
  ChangeStacks(std::move(change), mainScene_).Detach();
}

Task<> SceneManager::ChangeStacks(Navigation change, Scene from) {
  auto turn = co_await transitions_->TryStart();
  if (!turn) co_return;
  // If one screen asks for Pop twice, the first closes it and the second ends here, instead of
  // closing the screen below too. A push removes nothing, so it still goes ahead.
  if (change.Removes && from != mainScene_) co_return;  // the screen was closed already

  // Copies the lists but shares the data objects, so what a screen has stored in its data survives
  // a restore.
  auto stacks = sceneDataStacks_;
  auto before = mainScene_;
  auto* destination = !change.Screens.empty()  ? change.Screens.front().get()
                      : !change.Stacks.empty() ? change.Stacks.front().back().get()
                                               : nullptr;
  auto scene = co_await Tolerated(ChangeMainScene(change), DescribeChange(destination));
  if (!scene) sceneDataStacks_ = stacks;
  if (!scene && mainScene_ != before && !stacks.empty()) {  // the player returns to the previous screen
    // The failed screen gets no closing hooks, because ChangeMainScene now finds no screen to
    // close. The empty change leaves the restored stacks as they are and loads their top.
    mainScene_ = nullptr;
    scene = co_await Tolerated(ChangeMainScene({}), DescribeChange(nullptr));
  }
  // The turn ends before Appear, because DidAppear may wait for another change.
  turn.reset();
  if (scene) co_await lifecycle_.Appear(scene);
}

void SceneManager::Apply(const Navigation& change) {
  auto& stacks = sceneDataStacks_;
  if (stacks.empty() && (change.Removes || change.Stacks.empty())) throw std::logic_error("There is no screen yet.");
  if (change.Removes == Navigation::Stack) stacks.pop_back();
  if (change.Removes == Navigation::Screen) stacks.back().pop_back();
  if (!change.Screens.empty()) Append(stacks.back(), change.Screens);
  Append(stacks, change.Stacks);
  // Popping B from [[A], [B]] leaves [[A], []], and the empty stack is dropped. This comes after
  // the additions, so replacing A in [[A]] refills the same stack with the new screen.
  if (!stacks.empty() && stacks.back().empty()) stacks.pop_back();
  if (stacks.empty()) throw std::logic_error("There is no screen to go back to.");
}

Task<SceneManager::Scene> SceneManager::ChangeMainScene(Navigation change) {
  if (!overlayScenes_.empty()) throw std::logic_error("Não pode carregar cena em cima de overlays.");
  // Apply throws for an impossible change, such as popping the only screen, while the old screen
  // is still untouched.
  Apply(change);
  SceneLifecycle::Opening next{sceneDataStacks_.back().back(), change.ResultForNext, change.Progress};

  if (mainScene_) {
    co_await lifecycle_.WillDisappear(mainScene_);
    co_await lifecycle_.DidDisappear(mainScene_);
    // If loading fails now, there is no main scene, which tells ChangeStacks that the old one is
    // gone.
    mainScene_ = nullptr;
  }
  // Stored before Enter, so TopScene and LoadedScenes include the screen while its first hooks
  // run.
  mainScene_ = co_await lifecycle_.Load(next);
  co_await lifecycle_.Enter(mainScene_);
  co_return mainScene_;
}

void SceneManager::ExceptIfNotOnMainThread() const {
  if (std::this_thread::get_id() != mainThread_)
    throw std::logic_error("Alterações de cena (push, pop, replace) não podem ser feitos fora da main thread.");
}

std::vector<SceneManager::Scene> SceneManager::LoadedScenes() const {
  std::vector<Scene> scenes(overlayScenes_.rbegin(), overlayScenes_.rend());
  if (mainScene_) scenes.push_back(mainScene_);
  if (ddolScene_) scenes.push_back(ddolScene_);
  return scenes;
}

// Null until the first screen has been loaded.
SceneManager::Scene SceneManager::TopScene() const {
  return overlayScenes_.empty() ? mainScene_ : overlayScenes_.back();
}

std::string SceneManager::DescribeChange(const ISceneData* destination) const {
  auto scene = TopScene();
  if (!scene) return "";
  return "cena atual " + scene->Name() + (destination ? ", cena destino, " + destination->SceneName() : "");
}

// Calls the hooks directly, without RunHook, and collects all the tasks before waiting for them
// together.
Task<> SceneManager::TellAll(Task<> (BaseScene::*what)()) const {
  std::vector<Task<>> steps;
  auto tell = [&](const Scene& scene) {
    if (scene) steps.push_back((scene.get()->*what)());
  };
  tell(ddolScene_);
  tell(mainScene_);
  std::ranges::for_each(overlayScenes_ | std::views::reverse, tell);
  return WhenAll(std::move(steps));
}

void SceneManager::ResetApp() { transitions_->Halt(); }

}
