#include "pelto/database/KeychainManager.h"

namespace Pelto {

static const std::string TokenKey = "icloud_player_token_key";
static const std::string CountryKey = "icloud_player_country_key";
static const std::string LanguageKey = "icloud_player_language_key";

std::string KeychainData::ToString() const { return fmt::format("(KeychainData '***'-'{}'-'{}')", Country, Language); }

void KeychainManager::Write(const KeychainData& data) {
  if (!Device) return;
  Device->Save(TokenKey, data.Token.ToString());
  Device->Save(CountryKey, data.Country);
  Device->Save(LanguageKey, data.Language);
}

std::optional<KeychainData> KeychainManager::Read() const {
  if (!Device) return {};
  auto token = Guid::Parse(Device->Get(TokenKey).value_or(""));
  if (!token) return {};
  return KeychainData{*token, Device->Get(CountryKey).value_or(""), Device->Get(LanguageKey).value_or("")};
}

void KeychainManager::ClearAllData() {
  if (!Device) return;
  for (const auto& key : {TokenKey, CountryKey, LanguageKey}) Device->Remove(key);
}

void KeychainManager::ForceSynchronize() {
  if (Device) Device->Synchronize();
}

}
