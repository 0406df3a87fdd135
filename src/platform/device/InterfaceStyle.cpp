/*
 * Asks the desktop portal over D-Bus whether the user prefers dark or light, and turns the answer
 * into a style. The call blocks while it waits for the reply. No connection, no reply or an answer
 * of another type gives Unknown.
 */
#include "platform/device/InterfaceStyle.h"

#include "platform/device/SessionBus.h"

namespace Platform {

namespace {

constexpr int Patience = 300;  // milliseconds

SessionBus::Message AskDesktop() {
  auto line = SessionBus::Connect();
  if (!line) return nullptr;

  SessionBus::Message question(dbus_message_new_method_call(
      "org.freedesktop.portal.Desktop", "/org/freedesktop/portal/desktop", "org.freedesktop.portal.Settings", "Read"));
  const char *space = "org.freedesktop.appearance", *key = "color-scheme";
  dbus_message_append_args(question.get(), DBUS_TYPE_STRING, &space, DBUS_TYPE_STRING, &key, DBUS_TYPE_INVALID);
  return SessionBus::Ask(line, question, Patience);
}

}

UserInterfaceStyle GetUserInterfaceStyle() {
  auto answer = AskDesktop();
  DBusMessageIter value, inner;
  if (!answer || !dbus_message_iter_init(answer.get(), &value)) return UserInterfaceStyle::Unknown;
  // The number can lie inside nested variants, so they are opened until something else appears. A
  // variant in a variant with the number 1 takes two rounds and gives Dark.
  while (dbus_message_iter_get_arg_type(&value) == DBUS_TYPE_VARIANT) {
    dbus_message_iter_recurse(&value, &inner);
    value = inner;
  }
  if (dbus_message_iter_get_arg_type(&value) != DBUS_TYPE_UINT32) return UserInterfaceStyle::Unknown;

  dbus_uint32_t preference = 0;
  dbus_message_iter_get_basic(&value, &preference);
  // The portal counts dark as 1 and light as 2, the reverse of UserInterfaceStyle, so the number
  // can't simply be cast.
  return preference == 1   ? UserInterfaceStyle::Dark
         : preference == 2 ? UserInterfaceStyle::Light
                           : UserInterfaceStyle::Unknown;
}

}
