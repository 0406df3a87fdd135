#pragma once
#include "pelto/database/KeychainManager.h"

namespace Pelto {

// The keychain of this device: files that only their owner can read. None on a device with a games service.
std::unique_ptr<Keychain> OpenDeviceKeychain();

}
