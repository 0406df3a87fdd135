#pragma once
#include <stdexcept>

namespace Pelto {

// A store that can't be read or written. Reading raises it: who took the store for empty would overwrite what the
// player has. Session::Complete gives it as a value, for a full disk can be told to the player.
struct StoreError : std::runtime_error {
  using std::runtime_error::runtime_error;
};

}
