#pragma once
#include <optional>
#include <string>
#include <string_view>

#include "platform/time/TimeSpan.h"
#include "server/Server.h"

namespace Server {

struct HttpQuestion {
  std::string_view Method, Path, Body;
};

struct HttpAnswer {
  int Status = 200;
  std::string Body;
  std::string Type = "application/json";
  std::string Encoding;  // the words of the header "tavo-response"

  // Set by faults:
  TimeSpan Delay;
  bool Cut = false;  // the connection ends half-way
};

}
