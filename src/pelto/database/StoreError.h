#pragma once
#include <stdexcept>
#include <string>
#include <system_error>

namespace Pelto {

// A store can't be read or written. Reading throws it, because a caller that took the store for empty would overwrite
// the player's data. Session::Complete returns it, so that a full disk can be reported.
struct StoreError : std::runtime_error {
  using std::runtime_error::runtime_error;
  StoreError(const std::string& store, std::error_code why)
      : std::runtime_error(store + ": " + why.message()), Why(why) {}

  std::error_code Why;  // set when the disk refused
};

}
