#pragma once
#include "mirel/services/Mirel.h"
#include "pelto/app/BackManager.h"
#include "pelto/ui/Template.h"
#include "platform/scene/Canvas.h"

namespace Mirel::Dialogs {

// Shows what stands in for another company's screen, such as an ad, a sign-in or a consent form. The panel is in front
// of all screens and the loading overlay, and receives the back key. It is removed when `run` has its answer.
template <std::derived_from<IBackListener> Panel, class Answer>
Task<Answer> ShowOnTop(Ref<Node> parent, Ref<BackManager> back, Template<Panel> kind, Task<Answer> (Panel::*run)()) {
  constexpr int AboveTheLoadingOverlay = 2500;
  Ref canvas = parent->AddChild("OnTop");
  canvas->Add<Canvas>(AboveTheLoadingOverlay);
  Ref<Panel> panel = kind.Under(*canvas);
  back->Register(panel);

  auto answer = co_await std::invoke(run, *panel);
  back->Unregister(panel);
  canvas->Destroy();
  co_return answer;
}

}
