/*
 * Checks how TextService finds a text: in the loaded language, otherwise in English, otherwise as
 * the name of the key with a line in the log. The fixture plays the disk with the map Files, which
 * the service reads through a function, and collects the log in Logged. Further tests cover
 * regional spellings, plural forms and numbered lists.
 */
#include "pelto/text/TextService.h"

#include "pelto/text/TextKeys.h"
#include "platform/log/Log.h"
#include "tests/LoggedExceptions.h"

namespace Pelto {

class TextServiceTest : public testing::Test {
protected:
  TextServiceTest() {
    Before = Log::ListenWith([this](LogType, std::string_view text) { Logged.emplace_back(text); });
    Files["strings/strings_en.json"] = R"({"ok_label": "Color", "cancel_label": "{0} of {1}", "close_label": "  "})";
  }
  // The listener writes into this fixture, so it has to go before Logged does.
  ~TextServiceTest() override { Log::ListenWith(Before); }

  std::map<std::string, std::string> Files;
  std::vector<std::string> Logged;
  Log::Listener Before;
  // Looks into Files at each call, so a test can change the files between two loads.
  TextService Texts{[this](const std::string& path) -> std::optional<std::string> {
    auto file = Files.find(path);
    return file == Files.end() ? std::nullopt : std::optional(file->second);
  }};
};

TEST_F(TextServiceTest, GivesTextsAndNamesWhatIsMissing) {
  AllowException("não encontrada");
  EXPECT_FALSE(Texts.StringsLoaded());
  ASSERT_TRUE(Texts.LoadStrings("en"));

  EXPECT_EQ(Texts[TextKey::ok_label], "Color");
  EXPECT_EQ(Texts.GetFormat(TextKey::cancel_label, 3, "ten"), "3 of ten");
  EXPECT_EQ(Logged, std::vector<std::string>());

  EXPECT_EQ(Texts[TextKey::debug], "debug");
  EXPECT_EQ(Texts[TextKey::close_label], "close_label");
  // GetFormat gives the blank text as it is and logs nothing, unlike the [] above.
  EXPECT_EQ(Texts.GetFormat(TextKey::close_label), "  ");
  EXPECT_EQ(Texts[static_cast<TextKey>(-7)], "-7");
  EXPECT_EQ(Logged, (std::vector<std::string>{"Chave 'debug' não encontrada.", "Chave 'close_label' não tem conteúdo.",
                                              "Chave '-7' não encontrada."}));
  EXPECT_THROW(Texts.GetFormat(TextKey::cancel_label, 3), FormatError);
}

TEST_F(TextServiceTest, StaysInEnglishWhereALanguageIsSilent) {
  Files["strings/strings_pt.json"] = R"({"ok_label": "Cor", "cancel_label": " "})";
  ASSERT_TRUE(Texts.LoadStrings("pt"));
  EXPECT_EQ(Texts[TextKey::ok_label], "Cor");
  EXPECT_EQ(Texts.GetFormat(TextKey::cancel_label, 1, 2), "1 of 2");
  // These are cancel_label, which is blank here, and close_label, which isn't in the file.
  EXPECT_EQ(Logged, std::vector<std::string>{"2 texts are missing in \"pt\" and stay in English"});

  Files["strings/strings_fr.json"] = R"({"ok_label": )";
  // A file that breaks off in the middle still counts as loaded, with English in its place.
  ASSERT_TRUE(Texts.LoadStrings("fr"));
  EXPECT_EQ(Texts[TextKey::ok_label], "Color");
  EXPECT_EQ(Logged.size(), 3);

  Files.clear();
  EXPECT_FALSE(Texts.LoadStrings("de"));
  EXPECT_EQ(Texts[TextKey::ok_label], "Color");
}

TEST_F(TextServiceTest, SpellsAsTheCountryDoes) {
  AllowException("não encontrada");
  Files["strings/regional_spelling_map.json"] =
      R"({"gb": {"en": "en-GB"}, "br": {"en": "en"}, "xx": {"en": "-/../x"}})";
  Files["strings/strings_en-GB.json"] = R"({"ok_label": "Colour", "cancel_label": " ", "debug": "new"})";
  // The file exists under this path, so "Color" for xx shows that such a name isn't used at all.
  Files["strings/strings_-/../x.json"] = R"({"ok_label": "outside"})";
  Texts.LoadStrings("en");

  for (auto country : {"us", "br", "xx"}) {
    Texts.LoadRegionalSpelling(country, "en");
    EXPECT_EQ(Texts[TextKey::ok_label], "Color") << country;
  }
  Texts.LoadRegionalSpelling("gb", "en");
  EXPECT_EQ(Texts[TextKey::ok_label], "Colour");
  EXPECT_EQ(Texts.GetFormat(TextKey::cancel_label, 1, 2), "1 of 2");
  // A regional file can respell a text but not add one that English doesn't have.
  EXPECT_EQ(Texts[TextKey::debug], "debug");
  EXPECT_THROW(Texts.LoadRegionalSpelling("", "en"), std::logic_error);
}

TEST_F(TextServiceTest, FindsFormsAndLists) {
  auto coins = PluralVariationTextKey(1);
  auto tips = ListTextKey(1);
  Texts.PluralVariationKeys[coins] = "coins";
  Texts.ListKeys[tips] = "tips";
  Files["strings/strings_en.json"] = R"({"coins-one": "{0} coin{1}", "coins-other": "{0} coins{1}",
                                         "tips-list-1": "a", "tips-list-2": "", "tips-list-4": "d"})";
  Texts.LoadStrings("en");

  // With true the number itself becomes {0}; with false it only chooses the form, and {0} is the
  // first argument after it.
  EXPECT_EQ(Texts.GetString(coins, 1, true, "."), "1 coin.");
  EXPECT_EQ(Texts.GetString(coins, 5, false, "five", "."), "five coins.");
  // The list ends at the first number that is missing, 3, so "d" isn't reached, while the empty
  // text of 2 is kept.
  EXPECT_EQ(Texts.GetList(tips), (std::vector<std::string>{"a", ""}));
}

TEST(PluralVariation, FollowsTheLanguage) {
  using enum PluralVariant;
  // In Russian 21 and 101 go with One but 11 and 111 with Many, and a minus matters: 1 is One and
  // -1 is Many.
  struct {
    const char* language;
    std::vector<int> values;
    PluralVariant variant;
  } cases[] = {
      {"en", {1}, One},           {"en-GB", {0, 2, -1}, Other},
      {"pt-BR", {0, 1}, One},     {"fr", {2, -1}, Other},
      {"ja", {0, 1, 2}, Other},   {"ru", {1, 21, 101}, One},
      {"ru", {2, 3, 4, 22}, Few}, {"ru", {0, 5, 11, 12, 14, 25, 111, -1, -2}, Many},
  };
  for (auto& [language, values, variant] : cases)
    for (int value : values) EXPECT_EQ(PluralVariationResolverFor(language)(value), variant) << language << value;

  for (auto language : {"EN", "zh"}) EXPECT_THROW(PluralVariationResolverFor(language), std::invalid_argument);
}

}
