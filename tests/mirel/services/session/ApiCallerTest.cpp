/*
 * Checks how calls to the server are sent, counted and judged. Faults are put into the answers of
 * a test server, and each must come back as a failure with a support code, not as an exception.
 * Misuse by the caller does throw. Further tests cover a restart during a call, the log, and the
 * exact request sent.
 */
#include "platform/log/Log.h"
#include "tests/mirel/Online.h"
#include "tests/platform/net/LoopbackServer.h"
#include "wire/Account.h"
#include "wire/api/DovraApiEndpoint.h"
#include "wire/api/Locale.h"
#include "wire/api/MirelApiEndpoint.h"

namespace Mirel {

constexpr auto Countries = Wire::DovraApiEndpoint.CountryList;

struct ApiCallerTest : Online {
  auto ListCountries() { return World.Wait(Api().Post<Wire::CountriesList>(Countries, {}, WithToken::No)); }
};

TEST_F(ApiCallerTest, WhateverIsWrongWithAnAnswerItIsAFailure) {
  struct {
    const char* name;
    Server::Fault fault;
    // The second part is the HTTP status, left empty where no whole answer arrived.
    const char* code;
  } cases[] = {
      {"cut", Server::Cut, "8002--0-0"},
      {"empty", Server::Empty, "8002-200-1-1"},
      {"garbled", Server::Garbled, "8002-200-1-1"},
      {"wrong type", Server::WrongType, "8002-200-1-1"},
      {"error page", Server::Failed, "8002-500-0-1"},
      {"no record", [](auto& answer) { answer.Body = R"({"Ok":true,"Status":0,"Msg":null,"Record":null})"; },
       "8002-200-1-1"},
      {"no status", [](auto& answer) { answer.Body = R"({"Ok":true,"Msg":null,"Record":{"Countries":[]}})"; },
       "8002-200-1-1"},
      {"odd status", [](auto& answer) { answer.Body = R"({"Ok":false,"Status":9,"Msg":"What?","Record":null})"; },
       "8002-200-0-1"},
      {"silence", Server::Held, "8002--0-0"},
  };
  for (const auto& [name, fault, code] : cases) {
    // The held answer never comes, so a short timeout spares the test a long wait.
    if (name == std::string_view("silence"))
      World.Utils.HttpCaller->SetCustomTimeout(TimeSpan::FromMilliseconds(20), TimeSpan(0, 0, 8));
    Server.Faults.Add(fault, "country/list");
    auto answer = ListCountries();
    EXPECT_TRUE(answer.Fail()) << name;
    EXPECT_EQ(answer.Status(), ApiResponseStatus::Error) << name;
    EXPECT_EQ(answer.Record, std::nullopt) << name;
    EXPECT_EQ(ServiceResponse<>(answer).SupportCode.Code(), code) << name << ": " << answer.SupportCode.Exception;
    // Leaves each row with just its own fault.
    Server.Faults.Mend();
  }
  World.Utils.HttpCaller->SetCustomTimeout(TimeSpan(0, 0, 8), TimeSpan(0, 0, 8));
  EXPECT_GT(ListCountries().Record.value().Countries.size(), 200);

  const auto& calls = Api().Statistics();
  // The nine rows above and the good call after them.
  EXPECT_EQ(calls.TotalCalls, 10);
  EXPECT_EQ(calls.FailedCalls, 9);
  EXPECT_EQ(calls.ConcurrentCalls, 0);

  Server.Stop();
  EXPECT_EQ(ServiceResponse<>(ListCountries()).SupportCode.Code(), "8002--0-0");
}

TEST_F(ApiCallerTest, ARecordMayBeMissingWhereTheCallSaysSo) {
  // The same body fails as "no record" above; asking for an optional makes it a success without a
  // record.
  Server.Faults.Add([](auto& answer) { answer.Body = R"({"Ok":true,"Status":0,"Msg":null,"Record":null})"; });
  auto answer = World.Wait(Api().Post<std::optional<Wire::CountriesList>>(Countries, {}, WithToken::No));
  EXPECT_TRUE(answer.Ok());
  EXPECT_FALSE(answer.Record);
}

TEST_F(ApiCallerTest, NeedsToKnowWhoAsksAndHow) {
  // No token was set up, and the call does not say that it can do without.
  EXPECT_THROW((void)World.Wait(Api().Post(Countries)), std::logic_error);
  // "lang" is a field the caller adds itself, so a request may not bring its own.
  EXPECT_THROW((void)World.Wait(Api().Post(Countries, {{"lang", "en"}}, WithToken::No)), std::invalid_argument);
  EXPECT_EQ(Api().Statistics().FailedCalls, 2);
  Api().SetupLanguage(" ");
  EXPECT_THROW((void)World.Wait(Api().Post(Countries, {}, WithToken::No)), std::logic_error);
  // The blank language is refused before the call is counted, unlike the two above.
  EXPECT_EQ(Api().Statistics().TotalCalls, 2);
}

TEST_F(ApiCallerTest, ANewRunKnowsNothingOfOldCalls) {
  Server.Faults.Add(Server::Held);
  bool answered = false;
  auto ask = [](ApiCaller& api, bool& done) -> Task<> {
    (void)co_await api.Post(Countries, {}, WithToken::No);
    done = true;
  };
  ask(Api(), answered).Detach();
  // One frame gets the detached call on its way to the server, which holds the answer back.
  World.Running.Frame(0);
  EXPECT_EQ(Api().Statistics().ConcurrentCalls, 1);

  bool begun = false;
  // Starting over takes effect in the next frame and must drop the old call: its coroutine never
  // goes on, even once the server answers again.
  World.Running.StartOver([&] { begun = true; });
  World.Running.Frame(0);
  Server.Faults.Mend();
  EXPECT_TRUE(begun);
  EXPECT_TRUE(ListCountries().Ok());
  EXPECT_FALSE(answered);
  // The dropped call must not stay counted as running.
  EXPECT_EQ(Api().Statistics().ConcurrentCalls, 0);
}

TEST_F(ApiCallerTest, TheTokenStaysOutOfTheLog) {
  std::string logged;
  auto before = Log::ListenWith([&](LogType, std::string_view text) { logged += text; });

  auto registered = World.Wait(Api().Post<Wire::PlayerRegisterModel>(Wire::MirelApiEndpoint.PlayerRegister,
                                                                     {{"deviceId", Guid::Random()}}, WithToken::No));
  auto token = registered.Record.value().Token;
  Api().SetupToken(token);
  // Failed calls write to the log, and the request they tell of carries the token.
  for (auto fault : {Server::Failed, Server::Garbled, Server::Cut}) {
    Server.Faults.Add(fault);
    EXPECT_TRUE(World.Wait(Api().Post(Wire::MirelApiEndpoint.ConfigGet, {{"odd", "field"}})).Fail());
  }
  Server.Faults.Mend();
  // An endpoint the server does not know makes one more failure to log.
  EXPECT_TRUE(World.Wait(Api().Post({"no/call", 1}, {{"field", 1}})).Fail());
  Log::ListenWith(before);

  EXPECT_TRUE(logged.contains("config/get fails: 1014-500-0-1")) << logged;
  // The token is looked for in both of its spellings.
  EXPECT_FALSE(logged.contains(token.ToString())) << logged;
  EXPECT_FALSE(logged.contains(token.Digits())) << logged;
}

TEST(ApiRequest, CarriesThePlayerTheLocaleAndTheVersion) {
  LoopbackServer server;
  // A bare 500 will do, as the test looks at the request and not at the answer.
  server.On("/api/country/list", {"HTTP/1.1 500 No\r\nContent-Length: 0\r\n\r\n"});
  ServiceWorld world(server.Url(""), "pt");
  auto& api = *world.Utils.ApiCaller;
  api.SetupToken(Guid::One);
  api.SetupCountry("br");
  EXPECT_TRUE(world.Wait(api.Post(Countries, {{"page", 2}})).Fail());

  auto request = server.Heard().at(0);
  EXPECT_TRUE(request.starts_with("POST /api/country/list HTTP/1.1\r\n")) << request;
  for (auto header : {"\r\nappVersion: 1.4.0\r\n", "\r\ncontent-type: application/json"})
    EXPECT_TRUE(request.contains(header)) << header << " in " << request;
  // The body starts after the blank line, four characters long with the line end before it. The
  // call's own fields come first, then the common ones, and numbers turn into strings: 2 becomes
  // "2".
  EXPECT_EQ(request.substr(request.find("\r\n\r\n") + 4),
            R"({"page":"2","token":"00000000-0000-0000-0000-000000000001","lang":"pt","country":"br",)"
            R"("appVersion":"1.4.0","buildNumber":"7","deviceType":"1"})");
}

}
