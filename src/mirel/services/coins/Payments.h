#pragma once
#include <map>

#include "mirel/services/Mirel.h"
#include "pelto/api/ApiCaller.h"

namespace Mirel::Coins {

// Each call has a "requestId". After a failure the next call with the same fields has the same id, so that the server
// pays or charges only once.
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
