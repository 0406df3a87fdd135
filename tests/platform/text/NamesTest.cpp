#include "platform/text/Names.h"

namespace Platform {

TEST(PlainName, IsOneForEachWayToTypeAName) {
  constexpr std::pair<const char*, const char*> cases[] = {
      {" Anna ", "anna"}, {"IŞIL", "ışıl"}, {"Işıl", "işil"}, {"İPEK", "ipek"}, {"Anna\u00a0Mia", "anna mia"},
      {"ΝΊΚΟΣ", "νίκος"},
  };
  for (auto [name, other] : cases) EXPECT_EQ(PlainName(name), PlainName(other)) << name;
}

TEST(ShownName, BeginsEachWordWithACapital) { EXPECT_EQ(ShownName("anna-mia élodie w"), "Anna-mia Élodie W"); }

}
