/*
 * Checks the helpers that walk, shuffle and index lists, and the measure of how similar two texts
 * are.
 */
#include "pelto/util/Lists.h"
#include "pelto/util/Similarity.h"

namespace Pelto {

TEST(Lists, AreWalkedInCircles) {
  // A step may lead round more than once: 2 + 7 is 9 and ends at 4, and 2 - 7 is -5 and ends at 0.
  struct {
    int index, step, count, to;
  } cases[] = {{0, -1, 5, 4}, {4, 1, 5, 0}, {2, 7, 5, 4}, {2, -7, 5, 0}, {0, 0, 1, 0}};
  for (auto [index, step, count, to] : cases) EXPECT_EQ(CycleIndex(index, step, count), to) << index << " + " << step;
}

TEST(Lists, ChanceReachesEveryElement) {
  std::vector<int> list{1, 2, 3}, sorted = list;
  std::set<int> drawn, first;
  // So many rounds make it next to impossible to miss one of three elements.
  for (int i = 0; i < 200; i++) {
    drawn.insert(RandomElement(list));
    ShuffleInPlace(list);
    first.insert(list[0]);
  }
  EXPECT_EQ(drawn.size(), 3);
  EXPECT_EQ(first.size(), 3);
  std::ranges::sort(list);
  EXPECT_EQ(list, sorted);
}

TEST(Lists, KnowWhereTheirKeysAre) {
  auto name = [](int number) { return std::to_string(number); };
  EXPECT_EQ(ToIndexDictionary(std::vector{7, 5}, name), (std::map<std::string, int>{{"5", 1}, {"7", 0}}));
  EXPECT_THROW(ToIndexDictionary(std::vector{1, 1}, name), std::invalid_argument);
}

TEST(Similarity, IsAPartOfTheLongerText) {
  // "casa" and "cara" differ in one of four letters, which gives 0.75.
  struct {
    const char *a, *b;
    double similar;
  } cases[] = {{"casa", "cara", 0.75}, {"casa", "casa", 1}, {"", "abc", 0}, {"Casa", "casa", 0.75}, {"", "", 1}};
  for (auto [a, b, similar] : cases) EXPECT_EQ(Similarity(a, b), similar) << a << " " << b;
}

}
