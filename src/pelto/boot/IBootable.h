#pragma once

namespace Pelto {

// Marks classes whose methods can be steps of the boot.
class IBootable {
protected:
  ~IBootable() = default;
};

}
