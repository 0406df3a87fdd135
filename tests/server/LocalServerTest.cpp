#include "server/LocalServer.h"

#include <fstream>

#include "pelto/settings/ResponseKey.h"
#include "platform/data/Digest.h"
#include "tests/server/Guest.h"

namespace Server {

// Two people play on one machine.
TEST(LocalServer, BelongsToItsFolder) {
  TemporaryFolder hers, his;
  LocalServer host(ASSETS, hers.Path), other(ASSETS, his.Path);
  EXPECT_FALSE(host.Url.empty());
  EXPECT_FALSE(other.Url.empty());
  EXPECT_NE(host.Url, other.Url);
}

// A guest who plays on while his host is away finds him again.
TEST(LocalServer, ComesBackWhereItWas) {
  TemporaryFolder hers, his;
  LocalServer other(ASSETS, hers.Path);
  auto host = std::make_unique<LocalServer>(ASSETS, his.Path);
  int returned = 0;
  for (int start = 0; start < 4; start++) {
    auto url = host->Url;
    host.reset();
    host = std::make_unique<LocalServer>(ASSETS, his.Path);
    returned += host->Url == url;
  }
  EXPECT_GE(returned, 3) << "another program may have taken the port once";
}

// Without its file the server would take the player for a stranger.
TEST(LocalServer, MissesItsFile) {
  TemporaryFolder data;
  { LocalServer first(ASSETS, data.Path); }
  std::filesystem::create_directories(data / "pelto/dm");
  { LocalServer again(ASSETS, data.Path); }
  std::filesystem::remove(data / "server/server.db");
  EXPECT_THROW(LocalServer(ASSETS, data.Path), std::runtime_error);
  EXPECT_FALSE(std::filesystem::exists(data / "server/server.db"));
  std::ofstream(data / "server/server.db").flush();
  EXPECT_THROW(LocalServer(ASSETS, data.Path), std::runtime_error);
  EXPECT_TRUE(std::filesystem::is_empty(data / "server/server.db"));
}

TEST(LocalServer, TellsOfACopyThatWasPutTooDeep) {
  TemporaryFolder home;
  auto data = home / "mirel", copy = data / "mirel";
  { LocalServer(ASSETS, copy); }
  EXPECT_THROW(LocalServer(ASSETS, data), std::runtime_error);
  for (auto* part : {"server", "response.key"}) std::filesystem::rename(copy / part, data / part);
  EXPECT_FALSE(LocalServer(ASSETS, data).Url.empty());
  { LocalServer(ASSETS, copy); }
  std::filesystem::remove(data / "response.key");
  EXPECT_FALSE(LocalServer(ASSETS, data).Url.empty()) << "there is a game in both";
}

// Only the game's own documents say which of several players is at home here.
TEST(LocalServer, KnowsThePlayerOfMissingDocuments) {
  TemporaryFolder data;
  auto addPlayer = [&](const LocalServer& server) {
    Guest guest(server.Url);
    guest.CipherKey = ReadResponseKey(ResponseKeyFile(data.Path));
    return guest.Ask<Wire::PlayerRegisterModel>(Wire::MirelApiEndpoint.PlayerRegister).Id;
  };
  Guid player;
  {
    LocalServer server(ASSETS, data.Path);
    EXPECT_FALSE(server.LostPlayer);
    player = addPlayer(server);
  }
  auto documents = data / "pelto/dm";
  auto leaveSettings = [&] {
    std::filesystem::create_directories(documents);
    std::ofstream(documents / Md5("Tav.Mirel.Domain.Settings")).flush();
  };
  for (bool hasSettings : {false, true}) {
    if (hasSettings) leaveSettings();
    LocalServer server(ASSETS, data.Path);
    ASSERT_TRUE(server.LostPlayer);
    EXPECT_EQ(server.LostPlayer->Id, player);
    if (hasSettings) addPlayer(server);
  }
  EXPECT_THROW(LocalServer(ASSETS, data.Path), std::runtime_error);
  std::filesystem::remove_all(documents);
  EXPECT_THROW(LocalServer(ASSETS, data.Path), std::runtime_error);
  std::filesystem::create_directory(documents);
  EXPECT_FALSE(LocalServer(ASSETS, data.Path).LostPlayer);
}

}
