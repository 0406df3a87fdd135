#pragma once
#include "mirel/services/Mirel.h"
#include "platform/input/Pointer.h"
#include "platform/object/Component.h"

namespace Pelto {
class IApplication;
}

namespace Mirel {

// Only web and mail addresses can be opened.
class TextHyperlinkController : public Component, public PointerListener {
public:
  void Init(IApplication&);
  // `onLink` is called instead of opening the link.
  void Init(std::function<void(const std::string& link)> onLink) { onLink_ = std::move(onLink); }

  bool Press(const Pointer& pointer) override { return !LinkUnder(pointer).empty(); }
  void Click(const Pointer&) override;

protected:
  void Created() override;

private:
  std::string LinkUnder(const Pointer&) const;

  std::function<void(const std::string& link)> onLink_;
};

}
