/*
 * Checks when a version counts as booted and how the running version compares with the last booted
 * one.
 */
#include "pelto/session/VersionService.h"
#include "tests/pelto/service/ServiceWorld.h"

namespace Pelto {

TEST(Version, CountsOnceTheBootIsOver) {
  ServiceWorld world;
  // Each call replaces the service in the same world, which amounts to a restart with the stored
  // data kept.
  auto begin = [&] -> auto& {
    auto& versions = world.Add<VersionService>();
    versions.SetCurrentSessionVersion();
    return versions;
  };
  EXPECT_TRUE(begin().Version().FirstBoot());
  EXPECT_TRUE(begin().Version().FirstBoot());  // the one before never came to its end
  begin().UpdateLastBootedVersion();
  EXPECT_FALSE(begin().Version().FirstBoot());
  EXPECT_TRUE(begin().Version().CanBePlayedOffline());
}

TEST(Version, IsComparedAsNumbers) {
  AppVersion version;
  EXPECT_THROW(version.SetCurrentApplicationVersion(" "), std::logic_error);
  EXPECT_THROW(version.CanBePlayedOffline(), std::logic_error);
  struct {
    const char *running, *booted;
    bool offline;
  } cases[] = {{"1.10.0", "1.9.2", false}, {"1.9.2", "1.10.0", true}, {"2.0", "2.0", true}};
  // Offline play needs a running version no newer than the booted one. As text "1.10.0" would come
  // before "1.9.2", but as numbers 10 is above 9.
  for (auto [running, booted, offline] : cases) {
    version.SetCurrentApplicationVersion(running);
    version.LastBootedVersion = booted;
    EXPECT_EQ(version.CanBePlayedOffline(), offline) << running;
  }
  // Setting such a version is accepted; only comparing it throws.
  version.SetCurrentApplicationVersion("1.2.3-beta");
  EXPECT_THROW(version.CanBePlayedOffline(), std::invalid_argument);
}

}
