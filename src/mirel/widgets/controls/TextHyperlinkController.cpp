#include "mirel/widgets/controls/TextHyperlinkController.h"

#include "pelto/app/IApplication.h"
#include "platform/log/Log.h"
#include "platform/scene/Camera.h"
#include "platform/ui/Label.h"

namespace Mirel {

void TextHyperlinkController::Click(const Pointer& pointer) {
  if (!application_) return Log::Error("OnPointerClick called before Init");
  auto address = LinkUnder(pointer);
  if (!address.empty()) application_->OpenUrl(address);
}

std::string TextHyperlinkController::LinkUnder(const Pointer& pointer) const {
  Vec2 point = Place().FromWorld(Camera::Main()->ToWorld(pointer.Position));
  Vec2 fromLowerLeft = point + Place().Pivot() * Place().Size();
  return std::string(Find<Label>()->Lines().LinkAt(fromLowerLeft));
}

}
