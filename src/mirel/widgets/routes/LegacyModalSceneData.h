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

// Asks for a dialog. Each kind has a function that makes one:
//
//   screen.LegacyPushOverlay(Dialogs::GiveUp(type, onCancel, onProceed));
struct LegacyModalSceneData : IOverlaySceneData<Dialogs::LegacyModalScene> {
  // `setUp` gets the dialog when it is built and knows its scene, before it is seen.
  template <class Dialog>
  LegacyModalSceneData(std::string name, const Template<Dialog>& look, std::invocable<Dialog&> auto setUp)
      : Name(std::move(name)),
        Build([look](Node& parent) -> Dialogs::BaseLegacyModal& { return look.Under(parent); }),
        SetUp([setUp](Dialogs::BaseLegacyModal& dialog) mutable { void(setUp(static_cast<Dialog&>(dialog))); }) {}

  std::string SceneName() const override { return "LegacyModal"; }

  std::string Name;  // of the dialog's node, and in crash reports
  std::function<Dialogs::BaseLegacyModal&(Node& parent)> Build;
  std::function<void(Dialogs::BaseLegacyModal&)> SetUp;
};

// What a dialog answers. Its opener finds it in OnOverlayExit, when the dialog is gone.
struct LegacyModalSceneDataResult : ISceneDataResult {
  LegacyModalSceneDataResult() = default;
  explicit LegacyModalSceneDataResult(std::function<void()> callback) : CloseModalCallback(std::move(callback)) {}
  template <std::same_as<bool> Bool>  // a lambda without captures would convert to a plain bool
  explicit LegacyModalSceneDataResult(Bool shouldPopScene) : ShouldPopScene(shouldPopScene) {}

  std::function<void()> CloseModalCallback;  // for the opener to run
  bool ShouldPopScene = false;               // the opener should close too
};

}
