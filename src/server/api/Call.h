#pragma once
#include <optional>
#include <string>

#include "platform/time/DateTime.h"
#include "server/Server.h"

namespace Server {

class ConfigOverrides;
class Content;
class Database;
class Pages;

// What every handler may use.
struct Call {
  std::string Language, Country;                   // of the caller; English if the server doesn't speak the language
  DateTime Now;                                    // in UTC, on the server's date
  const std::optional<std::string>& PlayerFolder;  // see `ServerSettings`

  Server::Database& Database;
  const Server::Content& Content;
  const Server::Pages& Pages;
  const ConfigOverrides& Overrides;
};

// A call that pays or charges may carry a "requestId". It is a repetition if a call with that id has succeeded before.
struct Attempt {
  bool IsRepetition = false;
};

}
