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

}
