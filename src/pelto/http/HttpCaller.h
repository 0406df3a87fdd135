#pragma once
#include "pelto/http/HttpData.h"
#include "pelto/http/HttpResponse.h"
#include "platform/object/Object.h"
#include "platform/task/Task.h"

namespace Pelto {

// Makes all requests of the game over the network. A failure is returned like an answer; no request is repeated.
class HttpCaller : public Object {
public:
  using Progress = std::function<void(double)>;  // from 0 to 1

  Task<HttpResponse<std::string>> PostJson(std::string url, StepCode, HttpData, Progress = {}) const;
  Task<HttpResponse<std::string>> GetBytes(std::string url, StepCode, Progress = {}) const;
  Task<HttpResponse<std::string>> GetString(std::string url, StepCode, Progress = {}) const;
  Task<HttpResponse<bool>> Get204(std::string url, StepCode) const;  // true if the server answers with status 204

  // How long to wait for the first byte and for each further one. For all requests from now on.
  void SetCustomTimeout(TimeSpan firstByteTimeout, TimeSpan betweenBytesTimeout);

private:
  Task<HttpResponse<std::string>> Call(HttpRequest, StepCode) const;

  TimeSpan firstByteTimeout_{0, 0, 8}, betweenBytesTimeout_{0, 0, 8};
};

}
