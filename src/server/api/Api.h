#pragma once
#include <mutex>

#include "pelto/json/Json.h"
#include "platform/time/TimeSpan.h"
#include "server/api/Reply.h"
#include "server/store/Analytics.h"
#include "server/store/Players.h"

namespace Server {

class Pages;

// The calls of the game. They are answered one after the other, so a handler has the whole store to itself.
class Api {
public:
  // `ahead` is how far the server's date is from the real one.
  Api(const Files& data, const Pages& texts, TimeSpan ahead);

  // To each request its answer, whatever it holds. The path is what follows "/api/".
  std::string Answer(std::string_view path, std::string_view request);

private:
  Reply<Json> Handle(std::string_view path, std::string_view request);

  std::mutex Turn;
  Players Everyone;
  Analytics Events;
  const Pages& Texts;
  const TimeSpan Ahead;
};

}
