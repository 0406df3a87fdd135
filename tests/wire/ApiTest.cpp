#include <bit>

#include "pelto/service/SupportCode.h"
#include "wire/api/MirelApiEndpoint.h"

namespace Wire {

namespace {

// The compiler writes a number without a name as "(Code)1003".
template <auto Code>
constexpr bool HasName() {
  return !std::string_view(__PRETTY_FUNCTION__).contains("= (");
}

// How often each of the 200 numbers of a module is taken.
template <class Codes, int First, int... Next>
void Count(std::map<int, int>& numbers, std::integer_sequence<int, Next...>) {
  ((numbers[First + Next] += HasName<Codes(First + Next)>()), ...);
}

}

// Support has to know from a number what failed.
TEST(Api, NoTwoStepsShareAPathOrANumber) {
  auto calls = std::bit_cast<std::array<UriCode, sizeof(MirelApiEndpoints) / sizeof(UriCode)>>(MirelApiEndpoint);
  std::set<std::string_view> paths;
  std::map<int, int> numbers;
  for (const auto& [path, number] : calls) {
    EXPECT_TRUE(paths.insert(path).second) << path;
    ++numbers[number];
  }
  constexpr std::make_integer_sequence<int, 200> all;
  Count<PeltoSupportCode, 2000>(numbers, all);
  Count<StringsFetcherSupportCode, 3000>(numbers, all);
  Count<AnalyticsSupportCode, 4000>(numbers, all);
  Count<FacebookSupportCode, 5000>(numbers, all);
  Count<AdsSupportCode, 7000>(numbers, all);
  Count<DovraSupportCode, 8000>(numbers, all);
  std::erase_if(numbers, [](const auto& number) { return number.second < 2; });
  // The unlimited crosswords have one number each; two calls for makers of the game have that of an unknown step.
  EXPECT_EQ(numbers, (std::map<int, int>{{1000, 2}, {1034, 2}, {1035, 2}}));
}

}
