/*
 * Checks a year of secret word puzzles, the judging and statistics of plays, and the reading of
 * the categories file. The year test gathers secrets by theme and hands the first puzzle of each
 * theme to ExpectTypeableAndInOrder. The category tests write small files into a temporary folder
 * and look at the spellings or at the mistake that comes out.
 */
#include "server/games/secretword/SecretWord.h"

#include "platform/text/Culture.h"
#include "server/content/ContentFile.h"
#include "server/games/secretword/Categories.h"
#include "tests/platform/TemporaryFolder.h"
#include "tests/server/games/Year.h"
#include "wire/puzzle/SecretWord.h"

namespace Server::SecretWord {

using Word = Wire::SecretWordWordModel;

// Members are sorted by the spelling shown, R, but typed by the key, Rn. An alternative spelling
// must lead to exactly one member and must not be a member's own key, or typing it would be
// ambiguous.
static void ExpectTypeableAndInOrder(const Wire::SecretWordModel& puzzle) {
  auto isTypeable = [](const std::string& text) {
    return text.find_first_not_of("abcdefghijklmnopqrstuvwxyz ") == text.npos;
  };
  auto isMember = [&](const std::string& key) { return std::ranges::count(puzzle.Palavras, key, &Word::Rn) == 1; };

  EXPECT_TRUE(std::ranges::is_sorted(puzzle.Palavras, Culture::Of("en", "").Before(), &Word::R)) << puzzle.Tema;
  EXPECT_TRUE(std::ranges::all_of(puzzle.Palavras, isTypeable, &Word::Rn)) << puzzle.Tema;
  for (const auto& [spelling, key] : puzzle.PalavrasAlternativas)
    EXPECT_TRUE(isTypeable(spelling) && !isMember(spelling) && isMember(key)) << spelling;
}

TEST(SecretWordMaker, RepeatsNoSecretOfAThemeForAYear) {
  // Shared by both modes, so a secret of the regular year may not come back under the same theme
  // in the hard year.
  std::map<std::string, std::set<std::string>> secrets;
  for (auto mode : {Mode::Regular, Mode::Hard}) {
    for (const auto& puzzle : YearOf<Wire::SecretWordModel>(TheGame(), mode)) {
      const auto& secret = puzzle.PalavraSecreta.Rn;
      // Must come before secrets[puzzle.Tema] below, which adds the theme. The word list is thus
      // checked once for each theme.
      if (!secrets.contains(puzzle.Tema)) ExpectTypeableAndInOrder(puzzle);
      EXPECT_EQ(std::ranges::count(puzzle.Palavras, secret, &Word::Rn), 1) << secret;
      EXPECT_TRUE(secrets[puzzle.Tema].insert(secret).second) << puzzle.Tema << ": " << secret;
    }
  }
  EXPECT_GE(secrets.size(), 50u);
}

TEST(SecretWordJudge, ChartsAndAveragesTheGamesWon) {
  auto puzzle = ToWire(Wire::SecretWordModel{.PalavraSecreta = {.R = "Otter", .Rn = "otter"}});
  struct {
    std::vector<Wire::SecretWordAttempt> attempts;
    bool won;
  } cases[] = {{{}, false}, {{{"lion", -20}}, false}, {{{"otter", 0}}, true}, {{{"lion", -20}, {"otter", 0}}, true}};

  Wire::PlayerStatisticsModel statistics;
  for (const auto& [attempts, won] : cases) {
    auto play = ToWire(Wire::PlayerSecretWordPlay{.Attempts = attempts});
    EXPECT_EQ(TheGame().IsWon(puzzle, play).value(), won);
    TheGame().Count(statistics, play);
  }
  // The two lost plays, with no attempt and with one, stay out of both figures. The wins took 1
  // and 2 attempts, so the average is 3 / 2 = 1.5.
  EXPECT_EQ(statistics.SecretWord.WinsByAttempts, (std::map<int, int>{{1, 1}, {2, 1}}));
  EXPECT_EQ(statistics.SecretWord.AverageAttempts, 1.5);
}

TEST(SecretWordCategories, KnowAMemberByItsPluralUnlessAnotherIsCalledSo) {
  std::string text =
      "plural endings | s, x/xes, y/ies\ntheme | Pets\nsecret | goat, fox, pony, mouse/mice, bunny/bun, kit, kits";
  // Adds 26 * 6 = 156 filler secrets, from "aa" to "zf", because a theme with fewer than 150
  // members is refused.
  for (char first = 'a'; first <= 'z'; ++first)
    text += fmt::format("\nsecret | {0}a, {0}b, {0}c, {0}d, {0}e, {0}f", first);
  TemporaryFolder folder;
  ASSERT_TRUE(Files(folder.Path).WriteText(Categories::File, text));
  auto pets = Categories(folder.Path).All.at(0);

  // "buns" comes from the other name of bunny, and "mice" is given outright. "kits" is a member
  // itself, so it must not lead to "kit", and the lookup finds an empty string.
  struct {
    const char *typed, *member;
  } cases[] = {{"goats", "goat"}, {"foxes", "fox"},  {"ponies", "pony"},
               {"mice", "mouse"}, {"buns", "bunny"}, {"kits", ""}};
  for (auto [typed, member] : cases) EXPECT_EQ(pets.Spellings[typed], member) << typed;
}

TEST(SecretWordCategories, NameTheLineOfAMistake) {
  struct {
    const char *line, *mistake;
  } cases[] = {
      {"guess | hare, Bunny", ":3: \"Bunny\" is there twice"},
      {"guess | k9", ":3: \"k9\" can't be typed"},
      {"also | Pets", ":3: no earlier theme has this title"},
      {"guess | hare", ":1: a theme needs 150 members, 20 of them secrets"},
  };
  for (auto [line, mistake] : cases) {
    TemporaryFolder folder;
    ASSERT_TRUE(
        Files(folder.Path).WriteText(Categories::File, fmt::format("theme | Pets\nsecret | rabbit/bunny\n{}", line)));
    try {
      Categories categories(folder.Path);
      ADD_FAILURE() << line;
    } catch (const ContentError& error) {
      EXPECT_TRUE(std::string_view(error.what()).ends_with(mistake)) << error.what();
    }
  }
}

}
