#pragma once
#include "pelto/http/HttpData.h"
#include "pelto/http/HttpResponse.h"
#include "platform/object/Object.h"
#include "platform/task/Task.h"

namespace Pelto {

// Makes all HTTP requests of the game. A failure is returned like an answer. No request is repeated.
class HttpCaller : public Object {
public:
  using Progress = std::function<void(double)>;  // from 0 to 1

  Task<HttpResponse<std::string>> PostJson(std::string url, StepCode, HttpData, Progress = {}) const;
  Task<HttpResponse<std::string>> GetBytes(std::string url, StepCode, Progress = {}) const;
  Task<HttpResponse<std::string>> GetString(std::string url, StepCode, Progress = {}) const;
  Task<HttpResponse<bool>> Get204(std::string url, StepCode) const;  // true if the server answers with status 204

  void SetCustomTimeout(TimeSpan firstByteTimeout, TimeSpan betweenBytesTimeout);

private:
  Task<HttpResponse<std::string>> Call(HttpRequest, StepCode) const;

  TimeSpan firstByteTimeout_{0, 0, 8}, betweenBytesTimeout_{0, 0, 8};
};

}
