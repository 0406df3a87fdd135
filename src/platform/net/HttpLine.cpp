#include "platform/net/HttpLine.h"

#include "platform/frame/Engine.h"
#include "platform/object/Guarded.h"

namespace Platform {

bool IgnoringCase::operator()(const std::string& a, const std::string& b) const {
  auto lower = [](char letter) { return letter >= 'A' && letter <= 'Z' ? char(letter + 32) : letter; };
  return std::ranges::lexicographical_compare(a, b, {}, lower, lower);
}

static HttpLine::Sender Replacement;

HttpLine::Sender HttpLine::SendWith(Sender sender) { return std::exchange(Replacement, std::move(sender)); }

Task<FinishedHttpRequest> Send(HttpRequest request) {
  if (Replacement) return Replacement(std::move(request));
  return Engine::Current().Only<HttpLine>().Send(std::move(request));
}

HttpLine::HttpLine()
    : MainThread(Engine::Current().Waits),
      Transfers(curl_multi_init()),
      Thread([this](std::stop_token stop) { Work(stop); }) {}

HttpLine::~HttpLine() {
  Thread.request_stop();
  curl_multi_wakeup(Transfers);
  Thread.join();
  for (auto& [id, transfer] : Running) curl_multi_remove_handle(Transfers, transfer->Handle.get());
  Running.clear();
  curl_multi_cleanup(Transfers);
}

Task<FinishedHttpRequest> HttpLine::Send(HttpRequest request) {
  int id = ++LastId;
  Caller caller{{}, std::move(request.Progress)};
  auto transfer = std::make_unique<HttpTransfer>(id, std::move(request));
  if (caller.Progress) {
    transfer->Arrived = [this, id](double progress) { Note(id, progress); };
    Guarded("A request's progress", caller.Progress, 0.0);
  }
  auto answered = caller.Answered.Wait();
  Callers.emplace(id, std::move(caller));
  {
    std::lock_guard lock(Guard);
    New.push_back(std::move(transfer));
  }
  curl_multi_wakeup(Transfers);
  return answered;
}

void HttpLine::TellProgress() {
  std::unique_lock lock(Guard);
  auto news = std::exchange(Progress, {});
  lock.unlock();
  for (auto [id, progress] : news)
    if (auto caller = Callers.find(id); caller != Callers.end())
      Guarded("A request's progress", std::function(caller->second.Progress), progress);
}

void HttpLine::Answer(int id, FinishedHttpRequest answer) {
  auto caller = Callers.extract(id);
  if (caller.mapped().Progress) Guarded("A request's progress", caller.mapped().Progress, 1.0);
  caller.mapped().Answered.Complete(std::move(answer));
}

void HttpLine::Work(std::stop_token stop) {
  while (!stop.stop_requested()) {
    BeginNew();
    int running = 0;
    curl_multi_perform(Transfers, &running);
    EndFinished();
    int patience = EndStalled();
    curl_multi_poll(Transfers, nullptr, 0, patience, nullptr);
  }
}

void HttpLine::BeginNew() {
  std::unique_lock lock(Guard);
  auto begun = std::exchange(New, {});
  lock.unlock();
  for (auto& transfer : begun) {
    curl_multi_add_handle(Transfers, transfer->Handle.get());
    Running.emplace(transfer->Id, std::move(transfer));
  }
}

void HttpLine::EndFinished() {
  int left = 0;
  while (auto* message = curl_multi_info_read(Transfers, &left)) {
    if (message->msg != CURLMSG_DONE) continue;
    auto code = message->data.result;
    HttpTransfer* transfer = nullptr;
    curl_easy_getinfo(message->easy_handle, CURLINFO_PRIVATE, &transfer);
    End(*transfer, code);
  }
}

int HttpLine::EndStalled() {
  using namespace std::chrono_literals;
  auto least = std::chrono::milliseconds(1h);
  std::vector<HttpTransfer*> stalled;
  for (auto& [id, transfer] : Running) {
    auto patience = transfer->Patience();
    if (patience < 0ms)
      stalled.push_back(transfer.get());
    else
      least = std::min(least, patience + 1ms);
  }
  for (auto* transfer : stalled) End(*transfer, CURLE_ABORTED_BY_CALLBACK);
  return int(least.count());
}

void HttpLine::End(HttpTransfer& transfer, CURLcode code) {
  curl_multi_remove_handle(Transfers, transfer.Handle.get());
  auto answer = std::make_shared<FinishedHttpRequest>(transfer.Finish(code));
  MainThread.Post([this, id = transfer.Id, answer] { Answer(id, std::move(*answer)); });
  Running.erase(transfer.Id);
}

void HttpLine::Note(int id, double progress) {
  std::lock_guard lock(Guard);
  if (Progress.empty()) MainThread.Post([this] { TellProgress(); });
  Progress[id] = progress;
}

}
