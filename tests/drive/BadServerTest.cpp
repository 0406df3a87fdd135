#include "drive/Play.h"

namespace Drive {

namespace {

class BadServerTest : public ::testing::TestWithParam<const char*> {
protected:
  void Do(const std::string& line) { ASSERT_TRUE(Game.Do(line)) << line; }

  Play Game{Arguments({"drive", "--size", "270x480"})};
};

}

// Every call of a first start goes wrong in its turn. The player is told, nothing is lost, and he comes to play.
TEST_P(BadServerTest, IsNoObstacleWhenItIsMended) {
  for (std::string call :
       {"language/list", "country/list", "consent/get", "player/register", "consent/accept", "player/login"}) {
    Do(fmt::format("server {} {}", GetParam(), call));
    if (call != "language/list") Do("tap \"Try again\"");
    if (call == "player/register") Do("tap OK");  // to what he has to agree to
    Do("see \"Try again\"");
    Do("server on");
  }
  Do("tap \"Try again\"");
  Do("wait Tab");
  Do("expect accounts = 2");  // the answer to the first registration was lost
}

INSTANTIATE_TEST_SUITE_P(Server, BadServerTest, ::testing::Values("fail", "cut", "garble", "empty", "mistype", "hold"),
                         [](auto& fault) { return std::string(fault.param); });

}
