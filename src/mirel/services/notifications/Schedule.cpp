/*
 * Schedules notifications with the platform and keeps their builders in the database, so that they
 * can be found again later. Add hands the built notifications to the NotificationManager and then
 * stores the builder. Cancel and Has pick stored builders with a test, such as the one that Named
 * makes.
 */
#include "mirel/services/notifications/Schedule.h"

#include "pelto/database/Single.h"
#include "pelto/plugins/NotificationManager.h"

namespace Mirel::Notifications {

void Schedule::Add(NotificationBuilder builder) {
  if (!builder.IsValid()) return Log::Error("The notification '{}' isn't valid.", builder.Identificador);
  for (const auto& notification : builder.Build())
    utils_.PluginManagers.Get<NotificationManager>()->ScheduleNotification(notification);
  // The builder is moved away here, so this has to come after Build.
  Save(*utils_.Database, std::make_shared<NotificationBuilder>(std::move(builder)));
}

void Schedule::Cancel(const Test& test) {
  auto session = utils_.Database->CreateSession();
  for (const auto& builder : session.GetRepository<NotificationBuilder>().Where(test)) {
    // Only builders are stored, so the notifications to cancel are built again from them. Build
    // must therefore give notifications that the manager can match with the scheduled ones.
    for (const auto& notification : builder->Build())
      utils_.PluginManagers.Get<NotificationManager>()->CancelNotification(notification);
    session.Remove(builder);
  }
  if (auto done = session.Complete(); !done) Log::Error("{}", done.error().what());
}

bool Schedule::Has(const Test& test) const {
  auto session = utils_.Database->CreateSession();
  return session.GetRepository<NotificationBuilder>().FirstOrDefault(test) != nullptr;
}

Schedule::Test Schedule::Named(std::string identificador) {
  return [identificador](const NotificationBuilder& builder) { return builder.Identificador == identificador; };
}

}
