#include "server/LocalServer.h"

#include "tests/server/Guest.h"

namespace Server {

// Two people play on one machine, one of them in two windows.
TEST(LocalServer, BelongsToItsFolder) {
  TemporaryFolder hers, his;
  auto first = std::make_unique<LocalServer>(ASSETS, hers.Path);
  LocalServer other(ASSETS, his.Path), again(ASSETS, hers.Path);
  EXPECT_FALSE(first->Url.empty());
  EXPECT_FALSE(other.Url.empty());
  EXPECT_NE(first->Url, other.Url);
  EXPECT_EQ(again.Url, first->Url);

  first.reset();
  Guest guest(again.Url);
  while (!guest.Get(again.Url + "/pages/en/consent.txt")) std::this_thread::yield();  // the second window goes on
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
