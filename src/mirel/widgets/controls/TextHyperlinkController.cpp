#include "mirel/widgets/controls/TextHyperlinkController.h"

#include "pelto/app/IApplication.h"
#include "platform/log/Log.h"
#include "platform/scene/Camera.h"
#include "platform/ui/Label.h"

namespace Mirel {

void TextHyperlinkController::Created() { Find<Label>()->CatchesPointer = true; }

void TextHyperlinkController::Init(IApplication& application) {
  onLink_ = [&application](const std::string& address) { application.OpenUrl(address); };
}

void TextHyperlinkController::Click(const Pointer& pointer) {
  if (!onLink_) return Log::Error("OnPointerClick called before Init");
  auto address = LinkUnder(pointer);
  if (!address.empty()) onLink_(address);
}

std::string TextHyperlinkController::LinkUnder(const Pointer& pointer) const {
  Vec2 point = Place().FromWorld(Camera::Main()->ToWorld(pointer.Position));
  Vec2 fromLowerLeft = point + Place().Pivot() * Place().Size();
  return std::string(Find<Label>()->Lines().LinkAt(fromLowerLeft));
}

}
