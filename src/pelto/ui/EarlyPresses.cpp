#include "pelto/ui/EarlyPresses.h"

#include "pelto/ui/Builder.h"
#include "pelto/ui/RaycastTarget.h"
#include "platform/frame/Wait.h"

namespace Pelto {

namespace {

class Shield : public RaycastTarget {
protected:
  void Started() override { Run(Vanish()); }

private:
  Task<> Vanish() {
    co_await Seconds(0.3);
    Owner().Destroy();
  }
};

}

void CatchEarlyPresses(Node& canvas) { Builder(canvas).Filling("EarlyPresses").Add<Shield>(); }

}
