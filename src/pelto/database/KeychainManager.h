#pragma once
#include <memory>
#include <optional>
#include <string>

#include "pelto/service/PluginManagers.h"
#include "platform/data/Guid.h"

namespace Pelto {

// The data with which the game finds the player's account on a new device.
struct KeychainData {
  Guid Token;
  std::string Country, Language;

  std::string ToString() const;  // leaves out the token, which gives access to the account
};

// Stores small texts, which all devices of the same owner share. Not every device has a keychain.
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
