#pragma once
#include "mirel/services/Mirel.h"
#include "pelto/app/BackManager.h"
#include "pelto/ui/Template.h"
#include "platform/scene/Canvas.h"

namespace Mirel::Dialogs {

// Shows the stand-in for another company's screen in front of everything, until `run` has its answer.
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
