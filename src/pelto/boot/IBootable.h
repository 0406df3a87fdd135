#pragma once

namespace Pelto {

// Marks what can have a part in the boot: its methods can be steps of it.
class IBootable {
protected:
  ~IBootable() = default;
};

}
