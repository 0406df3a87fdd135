/*
 * Keeps each keychain entry as a device text under its key, on devices that have the maker's
 * account.
 */
#include "pelto/plugins/DeviceKeychain.h"

#include "platform/device/SignInNetwork.h"

namespace Pelto {

namespace {

class FileKeychain : public Keychain {
public:
  void Save(const std::string& key, const std::string& value) override { WriteDeviceText(key, value); }
  std::optional<std::string> Get(const std::string& key) const override {
    auto text = ReadDeviceText(key);
    // An empty text means that there is no entry. Remove relies on this, and a saved empty value
    // also reads back as absent.
    return text.empty() ? std::nullopt : std::optional(text);
  }
  void Remove(const std::string& key) override { WriteDeviceText(key, ""); }
  void Synchronize() override {}  // there is no other device to synchronize with
};

}

std::unique_ptr<Keychain> OpenDeviceKeychain() {
  if (!SignInDevice::HasMakersAccount()) return nullptr;
  return std::make_unique<FileKeychain>();
}

}
