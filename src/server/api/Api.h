#pragma once
#include <atomic>

#include "server/api/Registry.h"
#include "server/config/ConfigOverrides.h"
#include "server/store/Database.h"

namespace Server {

// Each call is one transaction: if it is refused or throws an exception, nothing changes.
class Api {
public:
  Api(const std::filesystem::path& databaseFile, const Content&, const Pages&);

  void Register(void (*moreCalls)(Registry&)) { moreCalls(registry_); }  // must be called before the first answer

  // Throws an exception if this version can't read the players' progress in the file.
  void Open() { database_.Open(); }

  // Answers any request, even an invalid one. The path is what follows "/api/". Any thread may call this.
  std::string Answer(std::string_view path, std::string_view request);

  // Runs work outside a request, as one transaction.
  void Run(const std::function<void(const Call&)>& work);

  std::atomic<TimeSpan> ClockShift;         // how far the server's date is ahead of the wall clock
  ConfigOverrides Overrides;                // may be changed only inside `Run`
  std::optional<std::string> PlayerFolder;  // must be set before the first answer

private:
  Reply<Json> Handle(std::string_view path, std::string_view request);
  Call NewCall(std::string language, std::string country);

  Database database_;
  Registry registry_;
  const Content& content_;
  const Pages& pages_;
};

}
