/*
 * Checks how KeychainManager writes, reads and clears the account, with a map in the place of the
 * real keychain. The manager owns the Cloud, but the map belongs to the test, which can so look at
 * the stored texts and spoil them.
 */
#include "pelto/database/KeychainManager.h"

namespace Pelto {

struct Cloud : Keychain {
  explicit Cloud(std::map<std::string, std::string>& texts) : Texts(texts) {}

  void Save(const std::string& key, const std::string& value) override { Texts[key] = value; }
  std::optional<std::string> Get(const std::string& key) const override {
    auto found = Texts.find(key);
    return found == Texts.end() ? std::nullopt : std::optional(found->second);
  }
  void Remove(const std::string& key) override { Texts.erase(key); }
  void Synchronize() override {}

  // A reference, so the map must outlive the manager that owns this object.
  std::map<std::string, std::string>& Texts;
};

TEST(Keychain, FindsTheAccountAgain) {
  std::map<std::string, std::string> texts;
  KeychainManager keychain(std::make_unique<Cloud>(texts));
  KeychainData data{Guid::One, "BR", "pt"};

  keychain.Write(data);
  EXPECT_EQ(texts["icloud_player_token_key"], "00000000-0000-0000-0000-000000000001");
  EXPECT_EQ(keychain.Read()->Country, "BR");
  // The text form of the data must not give away the token.
  EXPECT_EQ(data.ToString().find(data.Token.ToString()), std::string::npos);

  // A token that is no Guid counts as no account.
  texts["icloud_player_token_key"] = "no account";
  EXPECT_FALSE(keychain.Read());
  keychain.ClearAllData();
  EXPECT_TRUE(texts.empty());
}

TEST(Keychain, ADeviceWithoutOneForgets) {
  KeychainManager keychain;
  keychain.Write({Guid::One, "BR", "pt"});
  EXPECT_FALSE(keychain.Supported());
  EXPECT_FALSE(keychain.Read());
}

}
