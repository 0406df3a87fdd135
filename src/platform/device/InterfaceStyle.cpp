#include "platform/device/InterfaceStyle.h"

#include <dbus/dbus.h>

namespace Platform {

namespace {

constexpr int Patience = 300;  // milliseconds

template <auto Free>
struct FreeWith {
  void operator()(auto* thing) const { Free(thing); }
};
void Close(DBusConnection* line) {
  dbus_connection_close(line);
  dbus_connection_unref(line);
}
using Line = std::unique_ptr<DBusConnection, FreeWith<Close>>;
using Message = std::unique_ptr<DBusMessage, FreeWith<dbus_message_unref>>;

// Without a bus that runs already the library would start one.
bool HasBus() {
  auto folder = std::getenv("XDG_RUNTIME_DIR");
  return std::getenv("DBUS_SESSION_BUS_ADDRESS") || (folder && std::filesystem::exists(std::string(folder) + "/bus"));
}

Message AskDesktop() {
  Line line(HasBus() ? dbus_bus_get_private(DBUS_BUS_SESSION, nullptr) : nullptr);
  if (!line) return nullptr;
  dbus_connection_set_exit_on_disconnect(line.get(), false);

  Message question(dbus_message_new_method_call("org.freedesktop.portal.Desktop", "/org/freedesktop/portal/desktop",
                                                "org.freedesktop.portal.Settings", "Read"));
  const char *space = "org.freedesktop.appearance", *key = "color-scheme";
  dbus_message_append_args(question.get(), DBUS_TYPE_STRING, &space, DBUS_TYPE_STRING, &key, DBUS_TYPE_INVALID);
  return Message(dbus_connection_send_with_reply_and_block(line.get(), question.get(), Patience, nullptr));
}

}

UserInterfaceStyle GetUserInterfaceStyle() {
  auto answer = AskDesktop();
  DBusMessageIter value, inner;
  if (!answer || !dbus_message_iter_init(answer.get(), &value)) return UserInterfaceStyle::Unknown;
  while (dbus_message_iter_get_arg_type(&value) == DBUS_TYPE_VARIANT) {
    dbus_message_iter_recurse(&value, &inner);
    value = inner;
  }
  if (dbus_message_iter_get_arg_type(&value) != DBUS_TYPE_UINT32) return UserInterfaceStyle::Unknown;

  dbus_uint32_t preference = 0;
  dbus_message_iter_get_basic(&value, &preference);
  return preference == 1   ? UserInterfaceStyle::Dark
         : preference == 2 ? UserInterfaceStyle::Light
                           : UserInterfaceStyle::Unknown;
}

}
