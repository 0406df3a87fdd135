/*
 * Opens a private connection to the session's D-Bus and asks blocking questions over it. Lines and
 * messages are owned by the unique_ptr types.
 */
#include "platform/device/SessionBus.h"

#include <filesystem>

namespace Platform::SessionBus {

namespace {

// Without this check the D-Bus library would start a bus where none is running.
bool HasBus() {
  auto folder = std::getenv("XDG_RUNTIME_DIR");
  return std::getenv("DBUS_SESSION_BUS_ADDRESS") || (folder && std::filesystem::exists(std::string(folder) + "/bus"));
}

}

void Free::operator()(DBusConnection* line) const {
  // libdbus requires a private connection to be closed before its last reference is dropped.
  dbus_connection_close(line);
  dbus_connection_unref(line);
}

Line Connect() {
  Line line(HasBus() ? dbus_bus_get_private(DBUS_BUS_SESSION, nullptr) : nullptr);
  // By default, libdbus ends the whole process when a bus connection is lost.
  if (line) dbus_connection_set_exit_on_disconnect(line.get(), false);
  return line;
}

Message Ask(const Line& line, const Message& question, int milliseconds) {
  return Message(dbus_connection_send_with_reply_and_block(line.get(), question.get(), milliseconds, nullptr));
}

}
