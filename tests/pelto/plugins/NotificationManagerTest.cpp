/*
 * Checks that a scheduled notification reaches its subscriber although the game is paused, with
 * the wall clock moved by hand.
 */
#include "pelto/plugins/NotificationManager.h"

#include "platform/time/WallClock.h"
#include "tests/pelto/service/ServiceWorld.h"

namespace Pelto {

TEST(NotificationManager, ShowsWhatFallsDueWhileTheGameIsPaused) {
  ::setenv("DBUS_SESSION_BUS_ADDRESS", "disabled:", /*overwrite=*/true);
  ServiceWorld world;
  auto manager = std::make_shared<NotificationManager>(Files(world.Folder.Path));
  manager->Initialize();
  world.Wait(manager->RequestAuthorization());
  manager->RegisterChannelsAndClearOldChannels({{"main", "Reminders"}});
  Completion<std::string> received;
  manager->Subscribe(*manager, [&](auto& notification) { received.Complete(notification.Data.Identificador); });

  auto in = [](double seconds, std::string name) {
    auto time = WallClock::UtcNow() + TimeSpan::FromSeconds(seconds);
    return Notification{.Id = "abc", .Title = "Hi", .Channel = "main", .Data = {name}, .FireDate = time};
  };
  // A date only 1.9 seconds ahead is refused.
  EXPECT_FALSE(manager->ScheduleNotification(in(1.9, "too soon")));
  EXPECT_TRUE(manager->ScheduleNotification(in(60, "replaced")));
  // Carries the same Id as the one before and takes its place, so flame is what arrives after the
  // hour.
  EXPECT_TRUE(manager->ScheduleNotification(in(600, "flame")));
  EXPECT_TRUE(NotificationCenter::Current().Scheduled().contains(1099313834));

  world.Running.SetPaused(true);
  WallClock::Advance(TimeSpan::FromHours(1));
  EXPECT_EQ(world.Wait(received.Wait()), "flame");
  // The clock is shared by the whole process, so later tests need it back on system time.
  WallClock::FollowSystem();
}

}
