/*
 * Keeps the player's token, country and language as three separate entries in the device's
 * keychain. Without a keychain, writing and clearing do nothing and reading finds nothing.
 */
#include "pelto/database/KeychainManager.h"

namespace Pelto {

// Entries already on devices are found by these exact texts, so a changed key would lose them.
static const std::string TokenKey = "icloud_player_token_key";
static const std::string CountryKey = "icloud_player_country_key";
static const std::string LanguageKey = "icloud_player_language_key";

std::string KeychainData::ToString() const { return fmt::format("(KeychainData '***'-'{}'-'{}')", Country, Language); }

void KeychainManager::Write(const KeychainData& data) {
  if (!device_) return;
  device_->Save(TokenKey, data.Token.ToString());
  device_->Save(CountryKey, data.Country);
  device_->Save(LanguageKey, data.Language);
}

std::optional<KeychainData> KeychainManager::Read() const {
  if (!device_) return {};
  auto token = Guid::Parse(device_->Get(TokenKey).value_or(""));
  // The token decides: if it can't be parsed, there is no data at all. A missing country or
  // language just becomes an empty text.
  if (!token) return {};
  return KeychainData{*token, device_->Get(CountryKey).value_or(""), device_->Get(LanguageKey).value_or("")};
}

void KeychainManager::ClearAllData() {
  if (!device_) return;
  for (const auto& key : {TokenKey, CountryKey, LanguageKey}) device_->Remove(key);
}

void KeychainManager::ForceSynchronize() {
  if (device_) device_->Synchronize();
}

}
