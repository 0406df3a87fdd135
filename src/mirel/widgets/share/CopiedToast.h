#pragma once
#include "mirel/services/Mirel.h"

namespace Mirel::Share {

class ShareService;

// Tells the player, above whatever screen is open, that a shared text is on the clipboard.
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
