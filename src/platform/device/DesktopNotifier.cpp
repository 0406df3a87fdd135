/*
 * Shows notifications through the desktop's D-Bus service from a thread of its own, so that slow
 * answers don't hold up the game. Callers put jobs in a queue, and the thread runs them on a
 * Service object that it alone uses. While something is on show, the thread alternates between
 * listening for signals and running jobs; otherwise it sleeps until a job or a stop request comes.
 * Clicks are reported from that thread.
 */
#include "platform/device/DesktopNotifier.h"

#include <map>

#include "platform/device/SessionBus.h"
#include "platform/log/Log.h"
#include "platform/text/Utf.h"

namespace Platform {

namespace {

constexpr const char* ServiceName = "org.freedesktop.Notifications";
constexpr int AnswerMilliseconds = 2000, ListenMilliseconds = 200;

SessionBus::Message Call(const char* method) {
  return SessionBus::Message(
      dbus_message_new_method_call(ServiceName, "/org/freedesktop/Notifications", ServiceName, method));
}

void AppendText(DBusMessageIter& arguments, std::string_view text) {
  auto valid = DecodeUtf8(text);  // the D-Bus library ends the program if a text isn't valid UTF-8
  const char* letters = valid.c_str();
  dbus_message_iter_append_basic(&arguments, DBUS_TYPE_STRING, &letters);
}

// The element type must be right even for an empty array, because it becomes part of the message's
// signature.
void AppendArray(DBusMessageIter& arguments, const char* elementType, std::initializer_list<const char*> texts) {
  DBusMessageIter array;
  dbus_message_iter_open_container(&arguments, DBUS_TYPE_ARRAY, elementType, &array);
  for (auto* text : texts) AppendText(array, text);
  dbus_message_iter_close_container(&arguments, &array);
}

// Escapes the text rather than removing anything: "a<b & c" becomes "a&lt;b &amp; c", which a
// service that reads markup shows as it was written.
std::string WithoutMarkup(std::string_view text) {
  std::string plain;
  for (char letter : text) plain += letter == '&' ? "&amp;" : letter == '<' ? "&lt;" : std::string(1, letter);
  return plain;
}

}

// The connection stays open, because some desktops remove the notifications of a sender that has disconnected.
class DesktopNotifier::Service {
public:
  explicit Service(const DesktopNotifier& notifier) : notifier_(notifier) {
    // Subscribes to the service's signals, which Listen later takes from the connection and passes
    // to Hear.
    if (line_) dbus_bus_add_match(line_.get(), "type='signal',interface='org.freedesktop.Notifications'", nullptr);
  }

  void Show(int id, const std::string& title, const std::string& text);
  void Withdraw(int id);
  bool ShowsAny() const { return !shown_.empty(); }
  void Listen();  // waits for clicks and closings, for at most ListenMilliseconds

private:
  SessionBus::Message Notify(const std::string& title, const std::string& text) const;
  bool ReadsMarkup() const;
  void Hear(DBusMessage*);

  const DesktopNotifier& notifier_;
  SessionBus::Line line_ = SessionBus::Connect();
  std::map<dbus_uint32_t, int> shown_;  // our ids, by the ids of the service
};

void DesktopNotifier::Service::Show(int id, const std::string& title, const std::string& text) {
  // An earlier notification with this id is closed first, since Notify always asks for a new one.
  // Thus `shown_` has at most one entry for each of our ids.
  Withdraw(id);
  auto answer = line_ ? Notify(title, ReadsMarkup() ? WithoutMarkup(text) : text) : nullptr;
  dbus_uint32_t given = 0;
  if (answer && dbus_message_get_args(answer.get(), nullptr, DBUS_TYPE_UINT32, &given, DBUS_TYPE_INVALID))
    shown_[given] = id;
  else
    Log::Info("Nothing here shows notifications.");
}

// The arguments must be appended in the order that the notification interface lays down: name,
// replaced id, icon, title, text, actions, hints, duration. A duration of -1 leaves the choice to
// the service.
SessionBus::Message DesktopNotifier::Service::Notify(const std::string& title, const std::string& text) const {
  const dbus_uint32_t replacesNone = 0;
  const dbus_int32_t usualDuration = -1;
  auto call = Call("Notify");
  DBusMessageIter arguments;
  dbus_message_iter_init_append(call.get(), &arguments);
  AppendText(arguments, notifier_.sender_.Name);
  dbus_message_iter_append_basic(&arguments, DBUS_TYPE_UINT32, &replacesNone);
  AppendText(arguments, notifier_.sender_.IconFile);
  AppendText(arguments, title);
  AppendText(arguments, text);
  // The action that a click sends, and its label.
  AppendArray(arguments, "s", {"default", notifier_.sender_.Name.c_str()});
  AppendArray(arguments, "{sv}", {});  // no hints
  dbus_message_iter_append_basic(&arguments, DBUS_TYPE_INT32, &usualDuration);
  return SessionBus::Ask(line_, call, AnswerMilliseconds);
}

bool DesktopNotifier::Service::ReadsMarkup() const {
  auto answer = SessionBus::Ask(line_, Call("GetCapabilities"), AnswerMilliseconds);
  char** names = nullptr;
  int count = 0;
  if (answer)
    dbus_message_get_args(answer.get(), nullptr, DBUS_TYPE_ARRAY, DBUS_TYPE_STRING, &names, &count, DBUS_TYPE_INVALID);
  // Without an answer `names` is null and `count` is 0, so the range is empty and the text is
  // taken to be plain.
  bool reads = std::any_of(names, names + count, [](std::string_view name) { return name == "body-markup"; });
  dbus_free_string_array(names);
  return reads;
}

void DesktopNotifier::Service::Withdraw(int id) {
  // The map is keyed by the service's ids, so ours has to be searched for. Without a connection
  // the map is empty and the function ends here, before `line_` is used.
  auto found = std::ranges::find_if(shown_, [id](const auto& entry) { return entry.second == id; });
  if (found == shown_.end()) return;
  auto call = Call("CloseNotification");
  dbus_message_append_args(call.get(), DBUS_TYPE_UINT32, &found->first, DBUS_TYPE_INVALID);
  SessionBus::Ask(line_, call, AnswerMilliseconds);
  shown_.erase(found);
}

void DesktopNotifier::Service::Listen() {
  bool connected = dbus_connection_read_write(line_.get(), ListenMilliseconds);
  // After a lost connection no closing would ever be heard. Clearing the map lets Work go back to
  // sleep on the condition instead of calling Listen over and over.
  if (!connected) shown_.clear();
  while (SessionBus::Message message{dbus_connection_pop_message(line_.get())}) Hear(message.get());
}

void DesktopNotifier::Service::Hear(DBusMessage* message) {
  dbus_uint32_t given = 0;
  if (!dbus_message_get_args(message, nullptr, DBUS_TYPE_UINT32, &given, DBUS_TYPE_INVALID)) return;
  // The signals can also concern notifications of other programs, so unknown ids are ignored.
  if (!shown_.contains(given)) return;
  if (dbus_message_is_signal(message, ServiceName, "ActionInvoked")) notifier_.onClick_(shown_.at(given));
  if (dbus_message_is_signal(message, ServiceName, "NotificationClosed")) shown_.erase(given);
}

void DesktopNotifier::Show(int id, std::string title, std::string text) {
  Enqueue([=](Service& service) { service.Show(id, title, text); });
  // `thread_` itself isn't guarded by the mutex, so Show and Withdraw must not be called from
  // several threads at once.
  if (!thread_.joinable()) thread_ = std::jthread([this](std::stop_token stop) { Work(stop); });
}

void DesktopNotifier::Withdraw(int id) {
  // Without a thread nothing has been shown yet, so there is nothing to withdraw.
  if (thread_.joinable()) Enqueue([id](Service& service) { service.Withdraw(id); });
}

void DesktopNotifier::Enqueue(Job job) {
  std::lock_guard lock(mutex_);
  jobs_.push_back(std::move(job));
  jobAdded_.notify_one();
}

void DesktopNotifier::Work(std::stop_token stop) {
  Service service(*this);
  for (bool last = false; !last;) {
    if (service.ShowsAny()) service.Listen();
    std::unique_lock lock(mutex_);
    // With something on show this wait is skipped, because Listen has already paused the loop. A
    // new job may then wait for about 200 milliseconds.
    if (!service.ShowsAny()) jobAdded_.wait(lock, stop, [this] { return !jobs_.empty(); });
    // This is read before the queue is emptied, so jobs added before the stop request still run in
    // a last round.
    last = stop.stop_requested();
    auto jobs = std::exchange(jobs_, {});
    // The jobs run without the lock, because each can wait seconds for the service and Enqueue
    // would block the game meanwhile.
    lock.unlock();
    for (auto& job : jobs) job(service);
  }
}

}
