/*
 * Checks how cultures are found, what languages call themselves, and how letters are cased and
 * words sorted. The current culture is shared by the whole process, so the test that sets it also
 * clears it again.
 */
#include "platform/text/Culture.h"

#include "platform/text/Format.h"
#include "platform/text/Letters.h"

namespace Platform {

TEST(Culture, IsFoundByLanguageAndCountry) {
  // An unknown country falls back to the language alone, so pt with us gives pt, and an unknown
  // language falls back to the culture without a name. The text with a zero byte ends there and
  // asks for the language e.
  struct {
    const char *language, *country, *name;
  } cases[] = {
      {"pt", "br", "pt-BR"}, {"pt", "us", "pt"}, {"pt", "", "pt"}, {"xx", "br", ""},
      {"", "", ""},          {"", "br", ""},     {"e\0n", "", ""},
  };
  for (auto [language, country, name] : cases)
    EXPECT_EQ(Culture::Of(language, country).Name, name) << language << country;
  // Find wants an exact name and gives nothing for these, where Of would fall back.
  for (auto broken : {"pt-", "-", "p", "pt br", "pt-br-", "../pt"}) EXPECT_FALSE(Culture::Find(broken)) << broken;
}

TEST(Culture, KnowsWhatLanguagesCallThemselves) {
  std::string names;
  for (auto language : {"en", "pt", "de", "es", "it", "fr", "nl", "ru", "tr"}) {
    names += Culture::Of(language, "").NativeName + " ";
  }
  EXPECT_EQ(names, "English português Deutsch español italiano français Nederlands русский Türkçe ");
}

TEST(Culture, ChangesLettersOneByOne) {
  // Turkish pairs i with İ and ı with I. The ß stays as it is, since its usual capital form is two
  // letters and would change the length.
  auto& turkish = *Culture::Find("tr-TR");
  struct {
    const Culture& culture;
    const char *lower, *upper;
  } cases[] = {
      {Culture::Invariant(), "içinde", "IÇINDE"},
      {turkish, "içinde ılık", "İÇİNDE ILIK"},
      {*Culture::Find("de"), "straße", "STRAßE"},
      {*Culture::Find("ru"), "ёлка", "ЁЛКА"},
  };
  for (auto& [culture, lower, upper] : cases) {
    EXPECT_EQ(culture.Upper(lower), upper);
    EXPECT_EQ(culture.Lower(upper), lower);
    EXPECT_EQ(Letters(lower).Upper(culture), Letters(upper));
  }
}

TEST(Culture, OrdersLikeADictionary) {
  std::vector<std::string> words{"zebra", "Äpfel", "apfel", "Apfel", "äpfel", "banane", "côte", "cote"};
  // Base letters decide first, then accents, then case with the small letter ahead: apfel, Apfel,
  // äpfel, Äpfel.
  std::ranges::sort(words, Culture::Find("de")->Before());
  EXPECT_EQ(words, (std::vector<std::string>{"apfel", "Apfel", "äpfel", "Äpfel", "banane", "cote", "côte", "zebra"}));
}

TEST(Culture, TheCasingCultureLeavesNumbersAlone) {
  SetCurrentCulture(Culture::Find("tr-TR"));
  EXPECT_EQ(ToCultureUpper("kilit"), "KİLİT");
  EXPECT_EQ(ToCultureLower("KIR"), "kır");
  // Turkish writes a decimal comma, but the current culture must not reach numbers.
  EXPECT_EQ(FormatText("{0:0.0}", 1.5), "1.5");
  SetCurrentCulture(nullptr);
  EXPECT_EQ(ToCultureUpper("kilit"), "KILIT");
}

}
