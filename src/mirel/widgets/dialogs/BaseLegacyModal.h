#pragma once
#include "mirel/widgets/controls/ButtonController.h"
#include "mirel/widgets/dialogs/BaseModalController.h"
#include "mirel/widgets/dialogs/LegacyModalScene.h"
#include "pelto/ui/Template.h"

namespace Mirel::Dialogs {

// The behaviour of a dialog. A kind of dialog is a class derived from this, its template, and a function that makes the
// LegacyModalSceneData of the two. BasicModalController is a small example.
class BaseLegacyModal : public BaseModalController {
public:
  void Close() { Scene->CloseScene(); }
  void CloseThen(Action callback);  // the opener runs it when the dialog is gone

  virtual void DidShow() {}  // the panel has begun to grow
  // The back key, or a press beside the panel, when no button is marked with Key::Escape.
  virtual void CloseModal(bool /*backPressed*/) {}
  virtual void OnOverlayExit(Shared<ISceneDataResult>);  // a child has closed; runs the callback that it answered with

  Ref<LegacyModalScene> Scene;      // the way to services and to child dialogs; none in a preview
  bool ShouldForwardClose = false;  // when a child closes this dialog, its opener is asked to close too
};

}
