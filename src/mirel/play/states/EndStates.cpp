#include "mirel/play/states/EndStates.h"

#include "mirel/play/controls/BannerController.h"
#include "mirel/play/scene/BasePuzzleScene.h"
#include "mirel/play/states/PlayTestPuzzleCompleteState.h"
#include "mirel/widgets/header/HeaderController.h"
#include "mirel/widgets/loading/ShowLoading.h"

namespace Mirel::Play {

// No screen can be left while a dialog is open above it, such as a developer's menu.
static Task<> UntilUncovered(Ref<BasePuzzleScene> scene) {
  while (!scene->ActiveScene()) co_await NextFrame();
}

void PuzzleFinishedState::Init() {
  auto& scene = Scene();
  scene.Banner->RegisterDailyPuzzlePlayed();
  scene.Suspend();
  scene.Header->CloseDropdown();  // the player may have given up in the dropdown
  scene.Puzzle().ElapsedTime = scene.Timer->GetPuzzleDuration();
  scene.Run(Finish());
}

Task<> PuzzleFinishedState::Finish() {
  auto& scene = Scene();
  bool isPlayTest = scene.Puzzle().IsPlayTest();
  if (!isPlayTest) request_ = CompletePuzzle();
  co_await (scene.Puzzle().Vitoria() ? scene.PlayVictoryAnimation() : scene.PlayLoseAnimation());
  co_await UntilUncovered(scene);
  if (isPlayTest) co_return States().SwapState<PlayTestPuzzleCompleteState>();

  auto response = co_await Loading::ShowLoading(scene.GetApplication(), [this] { return AwaitCompletion(); });
  co_await UntilUncovered(scene);
  if (response.Ok()) scene.GoToPuzzleCompleteScene(response.Data);
}

Task<Puzzle::CompleteResponse> PuzzleFinishedState::CompletePuzzle() {
  return Scene().PuzzleService().Complete(Scene().SceneData().Puzzle);
}

// After a failure the next request starts at once, while the player reads the alert.
Task<Puzzle::CompleteResponse> PuzzleFinishedState::AwaitCompletion() {
  bool isRetry = std::exchange(awaited_, true);
  bool wasOver = request_->Done();
  auto response = co_await Loading::Attempt([this] { return *request_; });
  if (response.Fail() && isRetry && wasOver) response = co_await Loading::Attempt([this] { return CompletePuzzle(); });
  if (response.Fail()) request_ = CompletePuzzle();
  co_return response;
}

}
