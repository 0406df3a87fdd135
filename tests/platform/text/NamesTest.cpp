/*
 * Checks that names typed in different ways become one plain name, what a player's name keeps, and
 * how a name is capitalised for show.
 */
#include "platform/text/Names.h"

namespace Platform {

TEST(PlainName, IsOneForEachWayToTypeAName) {
  // Dotted and dotless i count as the same letter, as do both small forms of sigma.
  constexpr std::pair<const char*, const char*> cases[] = {
      {" Anna ", "anna"}, {"IŞIL", "ışıl"}, {"Işıl", "işil"}, {"İPEK", "ipek"}, {"Anna\u00a0Mia", "anna mia"},
      {"ΝΊΚΟΣ", "νίκος"},
  };
  for (auto [name, other] : cases) EXPECT_EQ(PlainName(name), PlainName(other)) << name;
}

TEST(PlayerName, HasOnlyLettersAndDigits) {
  constexpr std::pair<const char*, const char*> cases[] = {
      {"Anna Maria", "annamaria"}, {"Anne-Marie 2", "annemarie2"}, {" ../Anna Işıl\xff", "annaişil"}, {" -!", ""}};
  for (auto [typed, name] : cases) EXPECT_EQ(PlayerName(typed), name);
}

// A hyphen begins no new word.
TEST(ShownName, BeginsEachWordWithACapital) { EXPECT_EQ(ShownName("anna-mia élodie w"), "Anna-mia Élodie W"); }

}
