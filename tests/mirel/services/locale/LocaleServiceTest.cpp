/*
 * Checks how the player's locale is chosen, loaded and stored. A first guess comes from the
 * device, loading confirms it against the server's language and country lists, and the result goes
 * to the database, where a later start finds it. Faults put into the server show what survives a
 * bad answer.
 */
#include "mirel/services/locale/LocaleService.h"

#include "pelto/database/Single.h"
#include "tests/mirel/Online.h"

namespace Mirel::Locale {

struct LocaleTest : Online {
  // As when the game starts, on a device that speaks so.
  LocaleService& Begin(const std::string& language = "pt", const std::string& country = "br") {
    auto device = std::make_shared<DeviceInfo>();
    device->Language = language;
    device->Country = country;
    World.Utils.DeviceInfo = device;
    // Adding the service again over the same database stands for a restart of the game.
    auto& locales = World.Add<LocaleService>();
    locales.CreateOfflineLocale();
    return locales;
  }
  auto Load(LocaleService& locales) { return World.Wait(locales.LoadOrCreatePlayerLocale()); }
};

TEST_F(LocaleTest, IsTheDevicesOwnWhereTheGameKnowsIt) {
  struct {
    const char *language, *country;
    const char *code, *name, *countryCode, *culture;
  } cases[] = {
      {"pt", "br", "pt", "Português", "br", "pt-BR"},
      {"ja", "jp", "en", "English", "jp", "en"},
      {"de", "xx", "de", "Deutsch", "", "de"},
      {"", "", "en", "English", "", "en"},
  };
  // Language and country fall back apart from each other: ja becomes en while jp stays, and the
  // unknown xx leaves the country empty while de stays.
  for (auto [language, country, code, name, countryCode, culture] : cases) {
    auto& locales = Begin(language, country);
    EXPECT_EQ(locales.Locale().Language.Code, code);
    // The offline guess is still marked for updating; loading has to replace it.
    EXPECT_TRUE(locales.Locale().MustUpdate());
    EXPECT_TRUE(Load(locales).Ok());
    EXPECT_EQ(locales.Locale().Language.Name, name);
    EXPECT_EQ(locales.Locale().Country->Code, countryCode);
    EXPECT_EQ(locales.GetCultureInfo().Name, culture);
    // A stored locale would win over the next row's device, so each row starts with an empty
    // database.
    ASSERT_TRUE(World.Utils.Database->ClearData());
  }
}

TEST_F(LocaleTest, StaysUntilThePlayerChangesIt) {
  EXPECT_TRUE(Load(Begin()).Ok());
  int calls = Api().Statistics().TotalCalls;
  auto& second = Begin("de", "de");
  // With a stored locale there is nothing to load: the answer carries a code without any request,
  // and the count of calls stays the same.
  EXPECT_EQ(Load(second).SupportCode.Code(), "8003-empty-empty-empty");
  EXPECT_EQ(second.Locale().Language.Code, "pt");
  EXPECT_EQ(Api().Statistics().TotalCalls, calls);
}

TEST_F(LocaleTest, TheChosenLanguageStaysWhenTheServerNamesNoneOfOurs) {
  auto chosen = std::make_shared<PlayerLocale>();
  chosen->Language = {"pt", "Português"};
  chosen->Country = Country{"br", "Brazil"};
  // This mark makes the load fetch the country anew, which turns the stored name Brazil into the
  // server's Brasil and clears the mark.
  chosen->MustReloadCountry = true;
  ASSERT_TRUE(Save(*World.Utils.Database, chosen));
  Server.Faults.Add([](auto& answer) { answer.Body = R"({"Ok":true,"Status":0,"Msg":"","Record":{"Languages":[]}})"; },
                    "language/list");

  auto& locales = Begin("de", "de");
  EXPECT_TRUE(Load(locales).Ok());
  EXPECT_EQ(locales.Locale().Language.Code, "pt");
  EXPECT_EQ(locales.Locale().Country->Name, "Brasil");
  EXPECT_FALSE(locales.Locale().MustReloadCountry);
}

TEST_F(LocaleTest, EveryBrokenListCanBeTriedAgain) {
  for (auto [path, code] : {std::pair("language/list", "8003"), std::pair("country/list", "8002")})
    for (auto fault : {Server::Cut, Server::Empty, Server::Garbled, Server::WrongType, Server::Failed}) {
      Server.Faults.Add(fault, path);
      // The fault hits one list at a time, and the support code must begin with the number of the
      // list that broke.
      auto response = Load(Begin());
      EXPECT_TRUE(response.Fail());
      EXPECT_TRUE(response.SupportCode.Code().starts_with(code)) << response.SupportCode.Code();
      Server.Faults.Mend();
      EXPECT_TRUE(Begin().Locale().MustUpdate());  // nothing half-done was stored
    }
  EXPECT_TRUE(Load(Begin()).Ok());
}

TEST_F(LocaleTest, OneBadRowSpoilsNoList) {
  Server.Faults.Add(
      [](auto& answer) {
        // The three-letter code is dropped, and the row after it still counts.
        answer.Body = R"({"Ok":true,"Status":0,"Msg":"","Record":{"Countries":[)"
                      R"({"Code":"usa","Name":"America"},{"Code":"br","Name":"Brasil"}]}})";
      },
      "country/list");
  Server.Faults.Add(
      [](auto& answer) {
        // The device asks for pt, but that row has a blank name and tlh is unknown to the game,
        // which leaves en.
        answer.Body = R"({"Ok":true,"Status":0,"Msg":"","Record":{"Languages":[)"
                      R"({"Code":"tlh","Name":"Klingon"},{"Code":"pt","Name":" "},{"Code":"en","Name":"English"}]}})";
      },
      "language/list");
  auto& locales = Begin();
  EXPECT_TRUE(Load(locales).Ok());
  EXPECT_EQ(locales.Locale().Language.Code, "en");
  EXPECT_EQ(locales.Locale().Country->Name, "Brasil");
  EXPECT_EQ(World.Wait(locales.GetCountries()).Data.size(), 2);  // the other is for those who name none
}

}
