#pragma once
#include <map>

#include "mirel/services/Mirel.h"
#include "pelto/api/ApiCaller.h"

namespace Mirel::Coins {

// Sends the calls that pay or charge coins. Each has a "requestId". If a call fails, the next call with the same fields
// has the same id, so the server pays or charges only once, even if it was the answer that got lost. Each service that
// makes such calls has a member of this type.
class Payments {
public:
  template <class Record>
  Task<ApiResponse<Record>> Post(ApiCaller* api, UriCode call, HttpData data);

private:
  std::map<std::string, Guid> unanswered_;  // the ids of failed calls, by endpoint and fields
};

template <class Record>
Task<ApiResponse<Record>> Payments::Post(ApiCaller* api, UriCode call, HttpData data) {
  auto key = fmt::format("{} {}", call.SupportCode, data.AsJson());
  auto earlier = unanswered_.extract(key);
  auto requestId = earlier ? earlier.mapped() : Guid::Random();
  data.AddField("requestId", requestId);

  auto answer = co_await api->Post<Record>(call, std::move(data));
  if (answer.Fail()) unanswered_[key] = requestId;
  co_return answer;
}

}
