/*
 * Checks that sound, colour and language settings follow both the player's choice and the server's
 * config. Each test calls Load to play a start of the game, changes something, and may call Load
 * again to see what was kept. The colour that results is read from Painted, which the colour
 * service fills through a callback.
 */
#include "mirel/services/settings/SettingsService.h"

#include "mirel/services/ads/AdService.h"
#include "mirel/services/config/ConfigService.h"
#include "mirel/services/locale/LocaleService.h"
#include "mirel/services/settings/ColorModeService.h"
#include "platform/text/Culture.h"
#include "tests/mirel/Online.h"
#include "tests/mirel/Reported.h"

namespace Mirel::Settings {

struct SettingsTest : Online {
  SettingsTest() { World.Add<Locale::LocaleService>().CreateOfflineLocale(); }

  // The config goes in first, because the two loads after it depend on what the server allows and
  // on its initial values.
  void Load(bool darkModeEnabled) {
    Configuration.SetConfig({.Global = {.InitialAudioStatus = true, .DarkModeEnabled = darkModeEnabled}});
    Colors.LoadCurrentColorMode();
    Service.LoadSettings();
  }

  Reported Events{World};
  // Declared before Colors, whose callback writes to it.
  ColorModes Painted{};
  Config::ConfigService& Configuration = World.Add<Config::ConfigService>();
  Ads::AdService& Ads = World.Add<Ads::AdService>();
  ColorModeService& Colors = World.Add<ColorModeService>([this](ColorModes mode) { Painted = mode; });
  SettingsService& Service = World.Add<SettingsService>();
};

TEST_F(SettingsTest, StayAsThePlayerLeavesThem) {
  Load(true);
  EXPECT_TRUE(Service.AudioOn());
  Service.ToggleAudio(false);
  Service.ToggleAudio(false);  // a switch that was tapped twice in a hurry
  // The second tap changes nothing but is still reported, hence two equal events.
  EXPECT_EQ(Events.Take(), Reported::Texts(2, "settings_sound_effects_off"));
  Service.ChangeDarkMode(true);
  Service.ChangeHighContrast(true);
  EXPECT_EQ(Painted, ColorModes::DarkHighContrast);

  // The config says again that audio starts on; the player's stored choice has to win over it.
  Load(true);
  EXPECT_FALSE(Service.AudioOn());
  EXPECT_EQ(Painted, ColorModes::DarkHighContrast);
}

TEST_F(SettingsTest, SetTheCasingOfThePlayersLanguage) {
  // The capital of i tells the two cultures apart, since Turkish keeps the dot.
  for (auto [language, upper] : {std::pair("tr", "İ"), {"en", "I"}}) {
    auto& locales = World.GetService<Locale::LocaleService>();
    const_cast<Locale::PlayerLocale&>(locales.Locale()).Language.Code = language;  // ChangeLanguage would restart
    Load(true);
    EXPECT_EQ(ToCultureUpper("i"), upper);
  }
}

TEST_F(SettingsTest, AreLightWhereTheServerSaysSo) {
  Load(true);
  Service.ChangeDarkMode(true);
  // Dark was chosen while it was allowed. Once the config forbids it, neither that choice nor high
  // contrast may change what is painted.
  Load(false);
  Service.ChangeHighContrast(true);
  EXPECT_EQ(Painted, ColorModes::DefaultMode);
  EXPECT_FALSE(Service.DarkModeOn());
}

}
