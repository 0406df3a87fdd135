#pragma once
#include <atomic>

#include "server/api/Registry.h"
#include "server/config/ConfigOverrides.h"
#include "server/store/Database.h"

namespace Server {

// Answers the calls of the game. Each call is one transaction: a refusal or an exception changes nothing.
class Api {
public:
  Api(const std::filesystem::path& databaseFile, const Content&, const Pages&);

  void Register(void (*moreCalls)(Registry&)) { moreCalls(registry_); }  // before the first answer

  // Throws if what players have in the file can't be played on by this version.
  void Open() { database_.Open(); }

  // Returns the envelope for any request, however wrong. The path is what follows "/api/". Callable from any thread.
  std::string Answer(std::string_view path, std::string_view request);

  // Runs work that no request has asked for, as one transaction.
  void Run(const std::function<void(const Call&)>& work);

  std::atomic<TimeSpan> ClockShift;         // how far the server's date is ahead of the wall clock
  ConfigOverrides Overrides;                // to be changed only inside `Run`
  std::optional<std::string> PlayerFolder;  // to be set before the first answer

private:
  Reply<Json> Handle(std::string_view path, std::string_view request);
  Call NewCall(std::string language, std::string country);

  Database database_;
  Registry registry_;
  const Content& content_;
  const Pages& pages_;
};

}
