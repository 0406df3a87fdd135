#include "pelto/json/NodraConverter.h"

#include "platform/geometry/Geometry.h"

namespace Pelto {

struct Wallet {
  int Coins = 3;
  std::string Owner;
  std::optional<double> Rate;
  std::vector<int> History;
  bool Shaking = false;
};
BOOST_DESCRIBE_STRUCT(Wallet, (), (Coins, Owner, Rate, History))

TEST(Nodra, First) {
  NodraConverter json;
  EXPECT_EQ(json.ToJsonString(Wallet()), "");
}

}
