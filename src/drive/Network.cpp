/*
 * Takes over the sending of HTTP requests while it exists. The transfer itself is done at once,
 * blocking the game, and its answer is then held back for a delay in game time, so that runs don't
 * depend on the real speed.
 */
#include "drive/Network.h"

#include "platform/frame/Engine.h"
#include "platform/frame/Wait.h"
#include "platform/net/HttpLine.h"

namespace Drive {

namespace {

// Normally nothing listens on this port, so the connection is refused at once.
constexpr const char* ClosedPort = "http://127.0.0.1:1/";

FinishedHttpRequest Exchange(HttpRequest request) {
  constexpr long HungServerSeconds = 120;
  HttpTransfer transfer(0, std::move(request));
  curl_easy_setopt(transfer.Handle.get(), CURLOPT_TIMEOUT, HungServerSeconds);
  return transfer.Finish(curl_easy_perform(transfer.Handle.get()));
}

FinishedHttpRequest TimedOut() {
  return {.Error = "Request aborted",
          .Result = ResultStatus::ConnectionError,
          .AbortReason = RequestAbortReason::TimeoutBeforeFirstReceivedByte};
}

}

Network::Network() {
  HttpLine::SendWith([this](HttpRequest request) { return Send(std::move(request)); });
}

Network::~Network() { HttpLine::SendWith(nullptr); }

void Network::Mend() {
  delays_.clear();
  connected_ = true;
  timesMended_++;
}

Task<FinishedHttpRequest> Network::Send(HttpRequest request) {
  auto progress = std::exchange(request.Progress, nullptr);
  // The delay is looked up before the address may be replaced.
  double delay = DelayOf(request.Url), timeout = request.FirstByteTimeout.TotalSeconds();
  if (!connected_ || !IsThisMachine(request.Url)) request.Url = ClosedPort;
  if (progress) progress(0);
  auto answer = Exchange(std::move(request));

  auto& time = Engine::Current().Time;
  double sent = time.RealTime();
  int timesMended = timesMended_;
  // With a delay of 10 and a timeout of 4 seconds, the wait ends after 4 and the answer becomes a
  // timeout. `Mend` changes the counter, which releases the requests that are waiting at that
  // moment.
  co_await Until([&] { return timesMended_ != timesMended || time.RealTime() - sent >= std::min(delay, timeout); });

  if (time.RealTime() - sent >= timeout) answer = TimedOut();
  answer.ElapsedTime = TimeSpan::FromSeconds(time.RealTime() - sent);
  if (progress) progress(1);
  co_return answer;
}

double Network::DelayOf(const std::string& url) const {
  double longest = 0;
  // If several entries match the end of the address, the longest delay counts.
  for (auto& [call, seconds] : delays_)
    if (url.ends_with(call)) longest = std::max(longest, seconds);
  return longest;
}

}
