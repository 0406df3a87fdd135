#pragma once
#include <dbus/dbus.h>

#include <memory>

// The bus over which the programs of a desktop talk to each other.
namespace Platform::SessionBus {

struct Free {
  void operator()(DBusConnection*) const;
  void operator()(DBusMessage* message) const { dbus_message_unref(message); }
};
using Line = std::unique_ptr<DBusConnection, Free>;
using Message = std::unique_ptr<DBusMessage, Free>;

Line Connect();  // null where no bus runs
// Blocks. Null if the answer is an error or doesn't come in time.
Message Ask(const Line&, const Message& question, int milliseconds);

}
