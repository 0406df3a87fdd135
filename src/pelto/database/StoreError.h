#pragma once
#include <stdexcept>
#include <string>
#include <system_error>

namespace Pelto {

// Reading throws this error. Otherwise a caller might take the store for empty and overwrite the player's data.
struct StoreError : std::runtime_error {
  using std::runtime_error::runtime_error;
  StoreError(const std::string& store, std::error_code why)
      : std::runtime_error(store + ": " + why.message()), Why(why) {}

  std::error_code Why;  // set if the error comes from the disk
};

}
