/*
 * Reads sections of the settings by type, first from the real file of this build and then from
 * small texts made here, to show what is required, defaulted or refused.
 */
#include "pelto/settings/AppSettings.h"

#include "pelto/settings/Sections.h"
#include "platform/data/Version.h"
#include "platform/files/Files.h"

namespace Pelto {

TEST(AppSettings, ThisBuildHasAll) {
  AppSettings settings(Files(ASSETS "/pelto").ReadText("appsettings.json").value());
  auto build = settings.Get<PeltoSettings>();
  // Both calls yield the same object, not two equal ones.
  EXPECT_EQ(build, settings.Get<PeltoSettings>());
  EXPECT_EQ(build->PrivateName, "pelto");
  EXPECT_TRUE(Version::Parse(build->Version));
  EXPECT_TRUE(build->BaseUrl.starts_with("http") && !build->BaseUrl.ends_with('/'));
  EXPECT_GT(build->CanvasHeight, build->CanvasWidth);
  EXPECT_GT(settings.Get<BuildInfoSettings>()->BuildDate.Utc().Year(), 2000);
  EXPECT_TRUE(settings.Get<GoogleSignInOAuthConfig>());
}

TEST(AppSettings, TheBuildKnowsItselfBest) {
  auto made = [](int year) {
    // Doubled braces come out as single ones, so this is an object holding one section.
    return fmt::format(R"({{"{}": {{"_t": "BuildInfoSettings", "BuildDate": "{}-05-06T07:08:09+00:00"}}}})",
                       BuildInfoSettings::SectionName, year);
  };
  AppSettings settings(made(2001));
  // The later text wins over the year 2001 given first.
  settings.Replace(made(2026));
  EXPECT_EQ(settings.Get<BuildInfoSettings>()->BuildDate.Utc().Year(), 2026);
}

TEST(AppSettings, TakesDefaultsButNoFaults) {
  auto read = [](std::string_view section) {
    return AppSettings(fmt::format(R"({{"{}": {}, "Other": 1}})", PeltoSettings::SectionName, section))
        .Get<PeltoSettings>();
  };
  // Unknown keys are skipped and missing ones keep their defaults, but "_t" has to name the type.
  auto bare = read(R"({"_t": "PeltoSettings", "Unknown": []})");
  EXPECT_EQ(bare->Version, "");
  EXPECT_EQ(bare->BuildNumber, 0);

  // In turn: no object, a number, no type, another section's type, and a field of the wrong kind.
  for (auto broken : {"null", "7", "{}", R"({"_t": "BuildInfoSettings"})", R"({"_t": "PeltoSettings", "Version": 1})"})
    EXPECT_THROW(read(broken), std::runtime_error) << broken;
  EXPECT_THROW(AppSettings("{}").Get<PeltoSettings>(), std::runtime_error);
  EXPECT_THROW(AppSettings("[]"), std::runtime_error);
  EXPECT_THROW(AppSettings(""), std::runtime_error);
}

}
