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

struct Call {
  std::string Language, Country;  // those of the caller; English if the server doesn't have the language
  DateTime Now;                   // in UTC, on the server's date
  const std::optional<std::string>& PlayerFolder;  // see `ServerSettings`

  Server::Database& Database;
  const Server::Content& Content;
  const Server::Pages& Pages;
  const ConfigOverrides& Overrides;
};

// A call with a "requestId" is a repetition if an earlier call with the same id has succeeded.
struct Attempt {
  bool IsRepetition = false;
};

}
