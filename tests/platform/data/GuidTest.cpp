/*
 * Checks that ids are read, written, derived from names and drawn at random as expected.
 */
#include "platform/data/Guid.h"

namespace Platform {

TEST(Guid, ReadsBothForms) {
  struct {
    const char* text;
    const char* written;
  } cases[] = {
      {"44E81B81-99F2-4CB7-9DAB-FA9CDA9F1459", "44e81b81-99f2-4cb7-9dab-fa9cda9f1459"},
      {"44e81b8199f24cb79dabfa9cda9f1459", "44e81b81-99f2-4cb7-9dab-fa9cda9f1459"},
      {"44e81b81-99f2-4cb7-9dab-fa9cda9f145", "none"},
      {"44e81b81-99f2-4cb7-9dab+fa9cda9f1459", "none"},
      {"44e81b81-99f2-4cb7-9dab-fa9cda9f145g", "none"},
      {"-4e81b8199f24cb79dabfa9cda9f1459----", "none"},
      {"", "none"},
  };
  // An id that can't be read becomes "none". The last case but one has the right 36 characters,
  // but its hyphens stand in the wrong places.
  for (auto [text, written] : cases) {
    auto id = Guid::Parse(text);
    EXPECT_EQ(id ? id->ToString() : "none", written) << text;
  }
  EXPECT_EQ(Guid::One.ToString(), "00000000-0000-0000-0000-000000000001");
  EXPECT_EQ(Guid::One.Digits(), "00000000000000000000000000000001");
}

// The expected value is the one that RFC 4122 and its errata give for the name space of domain names.
TEST(Guid, NamesKeepTheirId) {
  auto domains = *Guid::Parse("6ba7b810-9dad-11d1-80b4-00c04fd430c8");
  EXPECT_EQ(Guid::FromName(domains, "www.example.com").ToString(), "2ed6657d-e927-568b-95e1-2665a8aea6a2");
  // An empty name space and a blank name are errors, not ids.
  EXPECT_THROW(Guid::FromName(Guid::Empty, "1"), std::invalid_argument);
  EXPECT_THROW(Guid::FromName(domains, " "), std::invalid_argument);
}

TEST(Guid, RandomOnesDiffer) {
  std::set<Guid> ids;
  // The set drops duplicates, so 100 are left only if all differ.
  for (int i = 0; i < 100; i++) ids.insert(Guid::Random());
  EXPECT_EQ(ids.size(), 100u);
  // Index 14 follows 8 digits, a hyphen, 4 digits and a hyphen: it is the version, 4 for random
  // ids.
  for (auto& id : ids) EXPECT_EQ(id.ToString()[14], '4');
}

}
