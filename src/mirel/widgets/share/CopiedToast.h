/*
 * Shows a message when something was copied. It keeps only a reference to the ShareService, which
 * must outlive it.
 */
#pragma once
#include "mirel/services/Mirel.h"

namespace Mirel::Share {

class ShareService;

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
