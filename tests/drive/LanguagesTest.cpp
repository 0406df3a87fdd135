/*
 * Plays the games through in each local language, in a small window where long texts run short of
 * room. A second test takes a language away from the server's list and expects the game to fall
 * back to English.
 */
#include "drive/Play.h"
#include "mirel/services/locale/PlayerLocale.h"
#include "mirel/services/values/GameFacts.h"
#include "pelto/text/TextKeys.h"
#include "pelto/ui/Words.h"
#include "server/PuzzleServer.h"

namespace Drive {

namespace {

// On the way, the driver checks that each text has room.
struct PlayedIn : testing::TestWithParam<std::string_view> {
  Play Game{Arguments({"drive", "--size", "270x480", "--lang", std::string(GetParam())})};
};

}

TEST_P(PlayedIn, EveryGameIsWon) {
  for (auto& game : AllGameFacts()) {
    for (std::string line : {fmt::format("open {}", game.Name), {"solve"}, {"wait PuzzleComplete"}})
      ASSERT_TRUE(Game.Do(line)) << game.Name << ": " << line;
    // The expected text comes from the same translations that the running game uses, so the test
    // needs no list of words for each language.
    EXPECT_TRUE(Game.Do(fmt::format("expect Result = \"{}\"", Words::Translate(TextKey::puzzle_complete_congrats))))
        << game.Name;
  }
}

TEST(Language, ThatTheServerDoesNotOfferEndsInEnglish) {
  Play game(Arguments({"drive", "--size", "270x480", "--lang", "ru"}));
  auto onlyEnglish = [](Server::HttpAnswer& answer) {
    answer.Body = R"({"Ok":true,"Status":0,"Msg":"","Record":{"Languages":[{"Code":"en","Name":"English"}]}})";
  };
  // The fault has to be in place before the first line runs. It replaces the answer to
  // language/list with one that knows only English, so a player who asked for ru must get a Latin
  // Q key and an English result.
  game.Server().Faults.Add(onlyEnglish, "language/list");
  for (auto* line : {"open password", "see Key-Q", "solve", "expect Result = Solved!"})
    ASSERT_TRUE(game.Do(line)) << line;
}

INSTANTIATE_TEST_SUITE_P(, PlayedIn, testing::ValuesIn(Mirel::Locale::LocalLanguages),
                         [](const auto& language) { return std::string(language.param); });

}
