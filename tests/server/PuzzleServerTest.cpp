/*
 * Checks what the server answers to calls that need no account, to calls that it can't carry out
 * and to bodies that are hard to parse. Wrong bodies go through Post, which sends them as they
 * stand, whereas Ask would add the usual fields. The last test uses the HTTP library directly,
 * since it needs a header of its own and the status of the answer.
 */
#include "server/PuzzleServer.h"

#include <httplib.h>

#include "tests/server/Guest.h"

namespace Server {

TEST_F(WithServer, ListsLanguagesAndCountries) {
  PuzzleServer server(Settings);
  ASSERT_TRUE(server.Start());
  Guest guest(server);
  guest.Language = "de";

  auto languages = guest.Ask("language/list")["Record"]["Languages"];
  EXPECT_EQ(languages.size(), 9);
  // English keeps its own name for a German guest, while the countries below are named in his
  // language.
  EXPECT_EQ(languages[0], Json({{"Code", "en"}, {"Name", "English"}}));

  auto countries = guest.Ask("country/list")["Record"]["Countries"];
  EXPECT_GT(countries.size(), 200);
  EXPECT_EQ(std::ranges::count(countries, Json({{"Code", "br"}, {"Name", "Brasilien"}})), 1);
}

TEST_F(WithServer, AnswersWhatItCannotDo) {
  PuzzleServer server(Settings);
  ASSERT_TRUE(server.Start());
  Guest guest(server);

  // In turn: an unknown path, a body that is cut short, one that isn't an object, events without a
  // token, and events with a token that this server doesn't know.
  struct {
    const char *path, *body;
    ApiResponseStatus status;
  } cases[] = {
      {"player/dance", "{}", ApiResponseStatus::Error},
      {"language/list", "{", ApiResponseStatus::InputError},
      {"language/list", "[]", ApiResponseStatus::InputError},
      {"analytics/track", R"({"eventos": []})", ApiResponseStatus::InputError},
      {"analytics/track", R"({"eventos": [], "token": "1b9b1c0e-54b5-4bd8-a0a5-53b0b4b4b1d2"})",
       ApiResponseStatus::WrongFolder},
  };
  for (auto [path, body, status] : cases) {
    auto answer = guest.Post(path, body);
    EXPECT_EQ(answer["Ok"], false) << path << body;
    EXPECT_EQ(answer["Status"], int(status)) << path << body;
    // A refusal is still a whole envelope, with a message and a null record.
    EXPECT_TRUE(answer.contains("Msg") && answer["Record"].is_null()) << path << body;
  }
}

TEST_F(WithServer, OutlivesEveryRequest) {
  PuzzleServer server(Settings);
  ASSERT_TRUE(server.Start());
  Guest guest(server);
  // Brackets nested 200,000 deep could exhaust the stack of a parser that calls itself for each
  // level.
  auto deep = std::string(200'000, '[') + std::string(200'000, ']');
  // Besides the nesting there is a number beyond the range of a double, and the byte 0xff, which
  // never occurs in UTF-8.
  for (const auto& language : {deep, std::string("1e999"), std::string("\"\xff\"")}) {
    auto answer = guest.Post("language/list", fmt::format(R"({{"lang":{},"country":"gb"}})", language));
    EXPECT_EQ(answer["Status"], int(ApiResponseStatus::InputError)) << language.substr(0, 10);
  }
}

TEST_F(WithServer, RefusesPagesOfTheWeb) {
  PuzzleServer server(Settings);
  ASSERT_TRUE(server.Start());
  httplib::Client browser(server.Url());
  // A browser adds Origin to such a call, and sends text/plain without asking the server first, so
  // the server itself has to refuse.
  auto answer = browser.Post("/api/player/register", {{"Origin", "https://example.org"}}, "{}", "text/plain");
  ASSERT_TRUE(answer);
  EXPECT_EQ(answer->status, 403);
}

}
