#pragma once
#include "mirel/widgets/controls/ButtonController.h"
#include "mirel/widgets/dialogs/BaseModalController.h"
#include "mirel/widgets/dialogs/LegacyModalScene.h"
#include "pelto/ui/Template.h"

namespace Mirel::Dialogs {

// Each kind of dialog has a class, a template, and a function that returns its LegacyModalSceneData.
class BaseLegacyModal : public BaseModalController {
public:
  void Close() { Scene->CloseScene(); }
  void CloseThen(Action callback);  // the callback runs when the dialog has closed

  virtual void DidShow() {}  // called when the dialog begins to open
  // Called for the back key or a press beside the panel if no button has the key Escape.
  virtual void CloseModal(bool /*backPressed*/) {}
  // Called when a dialog above this one has closed. Runs the callback of its answer.
  virtual void OnOverlayExit(Shared<ISceneDataResult>);

  Ref<LegacyModalScene> Scene;      // gives access to services and to other dialogs; null in a preview
  bool ShouldForwardClose = false;  // if a dialog above closes this one, the dialog below is closed too
};

}
