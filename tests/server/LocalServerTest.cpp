#include "server/LocalServer.h"

#include <fstream>

#include "tests/platform/TemporaryFolder.h"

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
  auto url = host->Url;
  for (int start = 0; start < 2; start++) {
    host.reset();
    host = std::make_unique<LocalServer>(ASSETS, his.Path);
    EXPECT_EQ(host->Url, url);
  }
}

// Without its file the server would take the player for a stranger.
TEST(LocalServer, MissesItsFile) {
  TemporaryFolder data;
  { LocalServer first(ASSETS, data.Path); }
  std::filesystem::create_directory(data / "pelto");
  { LocalServer again(ASSETS, data.Path); }
  std::filesystem::remove(data / "server/server.db");
  EXPECT_THROW(LocalServer(ASSETS, data.Path), std::runtime_error);
  EXPECT_FALSE(std::filesystem::exists(data / "server/server.db"));
  std::ofstream(data / "server/server.db").flush();
  EXPECT_THROW(LocalServer(ASSETS, data.Path), std::runtime_error);
  EXPECT_TRUE(std::filesystem::is_empty(data / "server/server.db"));
}

}
