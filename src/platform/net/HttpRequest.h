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
  int ResponseCode = 0;  // 0 if no complete answer arrived
  std::string Error;     // empty if there was none
  ResultStatus Result = ResultStatus::InProgress;
  std::optional<std::string> Data;  // empty after an error
  HttpHeaders Headers;
  TimeSpan ElapsedTime;
  RequestAbortReason AbortReason = RequestAbortReason::None;
};

// A request to a server, by http or https. A body is never sent twice.
struct HttpRequest {
  std::string Url;
  HttpHeaders Headers;
  std::optional<std::string> Body;  // a request with a body is a POST, one without is a GET

  // The longest waits for data, in real time. Headers don't count as data.
  TimeSpan FirstByteTimeout = TimeSpan::MaxValue;
  TimeSpan BetweenBytesTimeout = TimeSpan::MaxValue;

  // Called with 0 at the start, with higher numbers whenever data has arrived, and with 1 at the end.
  std::function<void(double)> Progress;

  std::size_t MostBytes = 256 << 20;  // the largest answer that is accepted
};

// A failure is returned, not thrown. The request goes on when nobody waits for it any more, and ends with the engine.
Task<FinishedHttpRequest> Send(HttpRequest);

bool IsThisMachine(const std::string& url);

}
