#pragma once
#include <memory>
#include <optional>
#include <string>

#include "pelto/service/PluginManagers.h"
#include "platform/data/Guid.h"

namespace Pelto {

// What it takes to find the player's account again on a new device.
struct KeychainData {
  Guid Token;
  std::string Country, Language;

  std::string ToString() const;  // without the token, which opens the account
};

// A store for small texts that all devices of one owner share. Not every device has one.
class Keychain {
public:
  virtual ~Keychain() = default;
  virtual void Save(const std::string& key, const std::string& value) = 0;
  virtual std::optional<std::string> Get(const std::string& key) const = 0;
  virtual void Remove(const std::string& key) = 0;
  virtual void Synchronize() = 0;
};

class KeychainManager : public IPluginManager {
public:
  explicit KeychainManager(std::unique_ptr<Keychain> device = nullptr) : device_(std::move(device)) {}

  bool Supported() const override { return device_ != nullptr; }

  void Write(const KeychainData&);
  std::optional<KeychainData> Read() const;
  void ClearAllData();
  void ForceSynchronize();

private:
  std::unique_ptr<Keychain> device_;
};

}
