#pragma once
#include <functional>
#include <map>
#include <optional>
#include <string>

#include "platform/task/Task.h"
#include "platform/time/TimeSpan.h"

namespace Platform {

struct IgnoringCase {
  bool operator()(const std::string&, const std::string&) const;
};
using HttpHeaders = std::map<std::string, std::string, IgnoringCase>;

enum class ResultStatus {
  InProgress = 0,
  Success = 1,
  ConnectionError = 2,
  ProtocolError = 3,
  DataProcessingError = 4
};
enum class RequestAbortReason { None = 0, TimeoutBeforeFirstReceivedByte = 1, TimeoutBetweenBytes = 2 };

struct FinishedHttpRequest {
  int ResponseCode = 0;  // 0 when no whole answer arrived
  std::string Error;     // empty when there was none
  ResultStatus Result = ResultStatus::InProgress;
  std::optional<std::string> Data;  // only without an error
  HttpHeaders Headers;
  TimeSpan ElapsedTime;
  RequestAbortReason AbortReason = RequestAbortReason::None;
};

// One question to a server, by http or https. A body is never sent twice.
struct HttpRequest {
  std::string Url;
  HttpHeaders Headers;
  std::optional<std::string> Body;  // with one it is a POST, without one a GET

  // In real time, whatever the game's clock does. A header is not yet a byte.
  TimeSpan FirstByteTimeout = TimeSpan::MaxValue;
  TimeSpan BetweenBytesTimeout = TimeSpan::MaxValue;

  // Hears 0, then a higher number whenever something arrived, and 1 at the end.
  std::function<void(double)> Progress;

  std::size_t MostBytes = 256 << 20;  // of the answer
};

// A failure is returned like an answer. The exchange goes on when nobody waits any more, and ends with the engine.
Task<FinishedHttpRequest> Send(HttpRequest);

bool IsThisMachine(const std::string& url);

}
