#pragma once

namespace Pelto {

class IBootable {
protected:
  ~IBootable() = default;
};

}
