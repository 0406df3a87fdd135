#pragma once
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
  std::string Encoding;  // the words in the header "tavo-response"

  // Only faults set these two.
  TimeSpan Delay;
  bool Cut = false;  // the connection ends in the middle of the answer
};

}
