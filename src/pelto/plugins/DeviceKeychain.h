#pragma once
#include "pelto/database/KeychainManager.h"

namespace Pelto {

// Opens the device's keychain: files that only their owner can read. Returns null on a device with a games service.
std::unique_ptr<Keychain> OpenDeviceKeychain();

}
