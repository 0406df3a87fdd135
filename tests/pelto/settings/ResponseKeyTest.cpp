/*
 * Checks that LoadResponseKey makes a key once for a server on this machine and then keeps giving
 * the same one, while a server elsewhere without a usable key file ends in an error.
 */
#include "pelto/settings/ResponseKey.h"

#include "tests/platform/TemporaryFolder.h"

namespace Pelto {

TEST(ResponseKey, IsMadeOnceForTheServerThatComesAlong) {
  TemporaryFolder folder;
  auto file = folder / "response.key";
  auto key = LoadResponseKey(file, "http://127.0.0.1:8717");
  EXPECT_FALSE(key.IsEmpty());
  EXPECT_EQ(LoadResponseKey(file, "http://127.0.0.1:8717"), key);
  EXPECT_EQ(LoadResponseKey(file, "https://puzzles.example"), key);
  EXPECT_EQ(std::filesystem::status(file).permissions(), std::filesystem::perms(0600));
}

TEST(ResponseKey, ComesFromThePeopleOfAnotherServer) {
  TemporaryFolder folder;
  auto file = folder / "response.key";
  // The empty content writes no file, so the first round is about a missing file and the second
  // about one without a key.
  for (auto content : {"", "no key"}) {
    if (*content) std::ofstream(file) << content;
    try {
      LoadResponseKey(file, "https://puzzles.example");
      FAIL();
    } catch (const std::runtime_error& error) {
      EXPECT_TRUE(std::string_view(error.what()).contains(file.string())) << error.what();
      EXPECT_TRUE(std::string_view(error.what()).contains("https://puzzles.example"));
    }
  }
}

}
