#include "pelto/ui/EarlyPresses.h"

#include "pelto/ui/Builder.h"
#include "pelto/ui/RaycastTarget.h"
#include "platform/frame/Wait.h"

namespace Pelto {

namespace {

class Shield : public RaycastTarget {
public:
  explicit Shield(double seconds) : seconds_(seconds) {}

protected:
  void Started() override { Run(Vanish()); }

private:
  Task<> Vanish() {
    co_await Seconds(seconds_);
    Owner().Destroy();
  }

  double seconds_;
};

}

void CatchEarlyPresses(Node& node, double seconds) { Builder(node).Filling("EarlyPresses").Add<Shield>(seconds); }

}
