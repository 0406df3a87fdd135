#pragma once
#include <functional>

#include "mirel/services/Mirel.h"
#include "pelto/scene/SceneData.h"

namespace Platform {
class Node;
}

namespace Pelto {
template <class T>
class Template;
}

namespace Mirel {

namespace Dialogs {
class BaseLegacyModal;
class LegacyModalScene;
}

// Opens a dialog. Each kind of dialog has a function that returns its data, such as `Dialogs::GiveUp`.
struct LegacyModalSceneData : IOverlaySceneData<Dialogs::LegacyModalScene> {
  // `setUp` is called before the dialog is visible. The dialog already has its scene.
  template <class Dialog>
  LegacyModalSceneData(std::string name, const Template<Dialog>& look, std::invocable<Dialog&> auto setUp)
      : Name(std::move(name)),
        Build([look](Node& parent) -> Dialogs::BaseLegacyModal& { return look.Under(parent); }),
        SetUp([setUp](Dialogs::BaseLegacyModal& dialog) mutable { void(setUp(static_cast<Dialog&>(dialog))); }) {}

  std::string SceneName() const override { return "LegacyModal"; }

  std::string Name;  // the name of the dialog's node, also used in crash reports
  std::function<Dialogs::BaseLegacyModal&(Node& parent)> Build;
  std::function<void(Dialogs::BaseLegacyModal&)> SetUp;
};

// The screen below gets the answer in OnOverlayExit, when the dialog has closed.
struct LegacyModalSceneDataResult : ISceneDataResult {
  LegacyModalSceneDataResult() = default;
  explicit LegacyModalSceneDataResult(std::function<void()> callback) : CloseModalCallback(std::move(callback)) {}
  template <std::same_as<bool> Bool>  // prevents a lambda without captures from being converted to bool
  explicit LegacyModalSceneDataResult(Bool shouldPopScene) : ShouldPopScene(shouldPopScene) {}

  std::function<void()> CloseModalCallback;  // called by the screen below
  bool ShouldPopScene = false;               // the screen below should close too
};

}
