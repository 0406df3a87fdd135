#pragma once
#include <dbus/dbus.h>

#include <memory>

namespace Platform::SessionBus {

struct Free {
  void operator()(DBusConnection*) const;
  void operator()(DBusMessage* message) const { dbus_message_unref(message); }
};
using Line = std::unique_ptr<DBusConnection, Free>;
using Message = std::unique_ptr<DBusMessage, Free>;

Line Connect();  // null if no bus is running
// Blocks until the answer arrives. Returns null if the answer is an error or doesn't arrive in time.
Message Ask(const Line&, const Message& question, int milliseconds);

}
