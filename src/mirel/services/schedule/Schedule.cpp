/*
 * Schedules reminders and remembers their builders, so that they can be found and cancelled later.
 * The list in memory belongs to the engine, so separate Schedule objects see the same builders.
 * Add and Cancel change this list at once, while the database follows in the background. Has
 * therefore answers from memory and doesn't wait for a write.
 */
#include "mirel/services/schedule/Schedule.h"

#include "pelto/database/Single.h"
#include "pelto/plugins/NotificationManager.h"
#include "platform/files/InOrder.h"
#include "platform/frame/Engine.h"
#include "platform/frame/Wait.h"

namespace Mirel::Notifications {

namespace {

// The stored builders are read once in a run. Changes are written on another thread, in their order.
struct Builders {
  // No value means that nothing was read yet. An empty vector means that it was read and there
  // were no builders, so it isn't read again.
  std::optional<std::vector<std::shared_ptr<NotificationBuilder>>> All;
  std::shared_ptr<InOrder> Writes = std::make_shared<InOrder>();
};

std::vector<std::shared_ptr<NotificationBuilder>>& AllBuilders(Database& database) {
  auto& all = Engine::Current().Only<Builders>().All;
  if (!all) all = database.CreateSession().GetRepository<NotificationBuilder>().ListAll();
  return *all;
}

void Store(std::shared_ptr<Database> database, std::function<void(Session&)> change) {
  auto writes = Engine::Current().Only<Builders>().Writes;
  // The database and the change are copied into the write, because Store returns before it runs.
  auto write = writes->Add([database, change] {
    auto session = database->CreateSession();
    change(session);
    if (auto done = session.Complete(); !done) Log::Error("{}", done.error().what());
  });
  // The write got its place in the queue above, on the calling thread, so the order of the calls
  // counts and not the order in which the background work starts.
  InBackground([writes, write] { write(); }).Detach();
}

}

void Schedule::Add(NotificationBuilder builder) {
  if (!builder.IsValid()) return Log::Error("The notification '{}' isn't valid.", builder.Identificador);
  for (const auto& notification : builder.Build())
    utils_.PluginManagers.Get<NotificationManager>()->ScheduleNotification(notification);

  auto added = std::make_shared<NotificationBuilder>(std::move(builder));
  auto& all = AllBuilders(*utils_.Database);
  // A builder added again with the same Id takes the place of the earlier one, so the list holds
  // one entry for an Id.
  std::erase_if(all, [&](const auto& earlier) { return earlier->Id == added->Id; });
  all.push_back(added);
  Store(utils_.Database, [added](Session& session) { session.Save(added); });
}

void Schedule::Cancel(const Test& test) {
  auto& all = AllBuilders(*utils_.Database);
  // The loop runs over a copy, because the erase below would invalidate iterators into the list
  // itself.
  for (const auto& builder : std::vector(all)) {
    // An empty test matches all builders, so Cancel({}) clears the whole list.
    if (test && !test(*builder)) continue;
    for (const auto& notification : builder->Build())
      utils_.PluginManagers.Get<NotificationManager>()->CancelNotification(notification);
    std::erase(all, builder);
    Store(utils_.Database, [builder](Session& session) { session.Remove(builder); });
  }
}

bool Schedule::Has(const Test& test) const {
  // Unlike in Cancel, the test must not be empty here.
  return std::ranges::any_of(AllBuilders(*utils_.Database), [&](const auto& builder) { return test(*builder); });
}

Schedule::Test Schedule::Named(std::string identificador) {
  // The name is captured by value, so the test can outlive the call.
  return [identificador](const NotificationBuilder& builder) { return builder.Identificador == identificador; };
}

}
