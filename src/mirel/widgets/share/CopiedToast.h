#pragma once
#include "mirel/services/Mirel.h"

namespace Mirel::Share {

class ShareService;

// Tells the player that a text was copied to the clipboard. The message appears in front of every screen.
class CopiedToast : public Component {
public:
  explicit CopiedToast(ShareService& shares) : shares_(shares) {}

protected:
  void Created() override;

private:
  void Show();

  ShareService& shares_;
  Ref<Node> canvas_;
};

}
