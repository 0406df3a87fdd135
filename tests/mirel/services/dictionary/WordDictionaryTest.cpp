/*
 * Tests the word list, from its text format to the choice between copies. The service can take a
 * list from the build, from the device's storage or from a download, and uses the newest one that
 * parses. Each test ships a list, puts others beside it and checks which version a new run plays
 * with.
 */
#include "mirel/services/config/ConfigService.h"
#include "mirel/services/dictionary/WordDictionaryService.h"
#include "mirel/services/locale/LocaleService.h"
#include "pelto/database/Single.h"
#include "tests/pelto/service/ServiceWorld.h"
#include "tests/platform/net/LoopbackServer.h"

namespace Mirel::Puzzle {

TEST(WordDictionary, GroupsWordsByTheirLetters) {
  // The first row holds the language and version. Blank rows, both kinds of line end and a third
  // field are accepted, and maçã, given twice, is kept once.
  auto words = WordDictionary::Parse("#;pt;3\r\n\r\nMaçã;maçã;fruit\r\nSol;sol\nMaca;maca").value();
  EXPECT_EQ(words.CurrentVersion, 3);
  // Size counts letters, not bytes: maçã has 4 letters in 6 bytes of UTF-8.
  EXPECT_EQ(words.GetValidWordsBySize(4), (std::vector<std::string>{"maçã", "maca"}));
  EXPECT_EQ(words.GetValidDictionaryWordsBySize(3)[0].Word, "Sol");
  EXPECT_TRUE(words.GetValidDictionaryWordsBySize(5).empty());

  // In turn: no text, no words, no header, no version, a version that is no number, a header with
  // a field too many, and a word without its second field.
  for (auto text : {"", "#;en;1\n", "a;a\n", "#;en\na;a", "#;en;one\na;a", "#;en;1;2\na;a", "#;en;1\na"})
    EXPECT_FALSE(WordDictionary::Parse(text)) << text;
}

TEST(WordDictionary, OfTheBuildHasRealWordsAndNoNames) {
  auto text = Files(ASSETS "/pelto").ReadText("word-dictionaries/dictionary_en.csv").value();
  auto dictionary = WordDictionary::Parse(text).value();
  auto has = [&](std::string word) {
    // Bytes can stand for letters here because the words are plain ASCII.
    return std::ranges::count(dictionary.GetValidWordsBySize(int(word.size())), word);
  };
  for (auto word : {"app", "qats", "adieu", "saute", "colour", "jukebox"}) EXPECT_TRUE(has(word)) << word;
  for (auto word : {"fbi", "ohio", "dont", "aeiou"}) EXPECT_FALSE(has(word)) << word;
}

struct WordDictionaryServiceTest : testing::Test {
  static constexpr auto Path = "word-dictionaries/dictionary_en.csv";

  WordDictionaryServiceTest() {
    // The stored language makes the offline locale English, which must match the file name in
    // Path.
    Save(*World.Utils.Database, std::make_shared<Locale::PlayerLocale>(Guid::One, Locale::Language{"en"}));
    World.Add<Locale::LocaleService>().CreateOfflineLocale();
    Configs.SetConfig({});
  }

  void Ship(std::string_view text) const {
    EXPECT_TRUE(Files(World.Utils.StreamingAssetsReader->BasePath()).WriteText(Path, text));
  }
  // The version that a new run plays with.
  int Load() {
    auto& service = World.Add<WordDictionaryService>();
    EXPECT_TRUE(World.Wait(service.LoadDictionary()).Ok());
    return service.WordDictionary()->CurrentVersion;
  }

  ServiceWorld World;
  Config::ConfigService& Configs = World.Add<Config::ConfigService>();
};

TEST_F(WordDictionaryServiceTest, TakesTheNewestSoundListOnTheDevice) {
  // Nothing has been shipped yet, so loading fails.
  EXPECT_EQ(World.Wait(World.Add<WordDictionaryService>().LoadDictionary()).SupportCode.EndPointCode, 1110);

  Ship("#;en;12\na;a");
  EXPECT_EQ(Load(), 12);
  // Version 11 loses to the shipped 12 and 15 beats it, but a cut 15 or an empty file falls back
  // to 12.
  for (auto [stored, version] : {std::pair("#;en;11\nb;b", 12), {"#;en;15\nb;b", 15}, {"#;en;15\nb", 12}, {"", 12}}) {
    EXPECT_TRUE(World.Utils.PersistentDataIO->Now().WriteText(Path, stored));
    EXPECT_EQ(Load(), version) << stored;
  }
}

TEST_F(WordDictionaryServiceTest, ReplacesACutCopy) {
  Ship("#;en;1\na;a\nb;b\n");
  Load();
  // Same version, but one word short, as after a broken copy. It still parses, so the version
  // alone can't tell it from the shipped list.
  EXPECT_TRUE(World.Utils.PersistentDataIO->Now().WriteText(Path, "#;en;1\na;a\n"));
  auto& service = World.Add<WordDictionaryService>();
  EXPECT_TRUE(World.Wait(service.LoadDictionary()).Ok());
  EXPECT_EQ(service.WordDictionary()->GetValidWordsBySize(1).size(), 2u);
}

TEST_F(WordDictionaryServiceTest, KeepsADownloadOnlyIfItIsSound) {
  LoopbackServer server;
  Ship("#;en;1\na;a");
  Configs.SetConfig({.Global = {.Palavra = {.Versao = 2, .Url = server.Url("/words")}}});
  // An empty body comes with status 200 and must not replace version 1.
  for (auto [text, version] : {std::pair<std::string, int>("", 1), {"#;en;2\nb;b", 2}}) {
    server.On("/words", {fmt::format("HTTP/1.1 200 OK\r\nContent-Length: {}\r\n\r\n{}", text.size(), text)});
    EXPECT_EQ(Load(), version);
  }
  // With no download configured, version 2 can only come from the device, so it was stored.
  Configs.SetConfig({});
  EXPECT_EQ(Load(), 2);
}

}
