/*
 * Builds HTTP requests and turns their results into responses that carry data, headers and a
 * support code. The public methods differ in the request they prepare and in what they make of the
 * answer. All go through Call, which adds the common header and the timeouts, sends the request
 * and has Outcome describe the result.
 */
#include "pelto/http/HttpCaller.h"

#include "platform/text/Utf.h"

namespace Pelto {

namespace {

// A response code of 0 means that there is no status, so the field stays empty. A failed
// connection counts as a network error, a protocol or data processing error as an HTTP error.
HttpSupportCode Outcome(const FinishedHttpRequest& request, StepCode step) {
  return {
      .Step = step,
      .HttpStatusCode = request.ResponseCode ? std::optional(request.ResponseCode) : std::nullopt,
      .Error = request.Error,
      .IsNetworkError = request.Result == ResultStatus::ConnectionError,
      .IsHttpError =
          request.Result == ResultStatus::ProtocolError || request.Result == ResultStatus::DataProcessingError,
      .ElapsedTime = request.ElapsedTime,
      .AbortReason = request.AbortReason,
  };
}

}

Task<HttpResponse<std::string>> HttpCaller::PostJson(std::string url, StepCode step, HttpData data,
                                                     Progress progress) const {
  HttpRequest request{.Url = url, .Body = data.AsJson(), .Progress = progress};
  request.Headers = {{"content-type", "application/json"}};
  // Comes after the default, so a content-type among the caller's headers replaces it.
  for (const auto& [name, value] : data.Headers) request.Headers[name] = value;
  return Call(std::move(request), step);
}

Task<HttpResponse<std::string>> HttpCaller::GetBytes(std::string url, StepCode step, Progress progress) const {
  return Call({.Url = std::move(url), .Progress = std::move(progress)}, step);
}

Task<HttpResponse<std::string>> HttpCaller::GetString(std::string url, StepCode step, Progress progress) const {
  auto response = co_await GetBytes(std::move(url), step, std::move(progress));
  if (response.Data) response.Data = DecodeUtf8(*response.Data);
  co_return response;
}

Task<HttpResponse<bool>> HttpCaller::Get204(std::string url, StepCode step) const {
  auto response = co_await Call({.Url = std::move(url)}, step);
  // A request without a status compares as false, like one with any status other than 204.
  co_return response.ChangeData<bool>(response.SupportCode.HttpStatusCode == 204);
}

Task<HttpResponse<std::string>> HttpCaller::Call(HttpRequest request, StepCode step) const {
  // emplace keeps a cache-control header that the caller has set.
  request.Headers.emplace("cache-control", "no-cache");
  request.FirstByteTimeout = firstByteTimeout_;
  request.BetweenBytesTimeout = betweenBytesTimeout_;
  auto finished = co_await Send(std::move(request));
  // Data and headers are handed on whatever the outcome, so callers must look at the support code
  // to tell success from failure.
  co_return HttpResponse<std::string>{finished.Data, finished.Headers, Outcome(finished, step)};
}

// Both values are checked before either is stored, so a call that throws leaves the old timeouts
// in place.
void HttpCaller::SetCustomTimeout(TimeSpan firstByteTimeout, TimeSpan betweenBytesTimeout) {
  if (firstByteTimeout == TimeSpan::Zero) throw std::out_of_range("firstByteTimeout");
  if (betweenBytesTimeout == TimeSpan::Zero) throw std::out_of_range("betweenBytesTimeout");
  firstByteTimeout_ = firstByteTimeout;
  betweenBytesTimeout_ = betweenBytesTimeout;
}

}
