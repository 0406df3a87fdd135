#include <bit>

#include "wire/api/MirelApiEndpoint.h"

namespace Wire {

TEST(Api, NoTwoCallsShareAPathOrANumber) {
  auto calls = std::bit_cast<std::array<UriCode, sizeof(MirelApiEndpoints) / sizeof(UriCode)>>(MirelApiEndpoint);
  std::set<std::string_view> paths;
  std::map<int, int> numbers;
  for (const auto& [path, number] : calls) {
    EXPECT_TRUE(paths.insert(path).second) << path;
    ++numbers[number];
  }
  std::erase_if(numbers, [](const auto& number) { return number.second == 1; });
  // The unlimited crosswords have one number each, and two calls for makers of the game have none.
  EXPECT_EQ(numbers, (std::map<int, int>{{1000, 2}, {1034, 2}, {1035, 2}}));
}

}
