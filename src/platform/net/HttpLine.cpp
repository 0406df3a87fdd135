/*
 * Runs HTTP requests through one curl multi handle on a thread of its own. Send leaves a transfer
 * in new_ under the lock and wakes that thread, whose loop starts it, lets curl work and ends what
 * has finished or timed out. Answers and progress return as actions posted to the main thread.
 * running_ is used by the line's thread and callers_ by the main thread, so neither is locked.
 */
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
    : mainThread_(Engine::Current().Waits),
      transfers_(curl_multi_init()),
      thread_([this](std::stop_token stop) { Work(stop); }) {}

HttpLine::~HttpLine() {
  // The stop is requested before the wakeup, or the loop could go back to a poll of up to an hour.
  // Only after the join may this thread touch running_, and the handles must leave transfers_
  // before either is freed.
  thread_.request_stop();
  curl_multi_wakeup(transfers_);
  thread_.join();
  for (auto& [id, transfer] : running_) curl_multi_remove_handle(transfers_, transfer->Handle.get());
  running_.clear();
  curl_multi_cleanup(transfers_);
}

Task<FinishedHttpRequest> HttpLine::Send(HttpRequest request) {
  int id = ++lastId_;
  Caller caller{{}, std::move(request.Progress)};
  auto transfer = std::make_unique<HttpTransfer>(id, std::move(request));
  if (caller.Progress) {
    transfer->Arrived = [this, id](double progress) { Note(id, progress); };
    Guarded("A request's progress", caller.Progress, 0.0);
  }
  auto answered = caller.Answered.Wait();
  // The caller is stored before the transfer is handed over, because Answer expects an entry for
  // its id.
  callers_.emplace(id, std::move(caller));
  {
    std::lock_guard lock(guard_);
    new_.push_back(std::move(transfer));
  }
  curl_multi_wakeup(transfers_);
  return answered;
}

void HttpLine::TellProgress() {
  std::unique_lock lock(guard_);
  auto news = std::exchange(progress_, {});
  // The callbacks run without the lock, since one of them may call Send, which takes it again.
  lock.unlock();
  for (auto [id, progress] : news)
    if (auto caller = callers_.find(id); caller != callers_.end())
      Guarded("A request's progress", std::function(caller->second.Progress), progress);
}

void HttpLine::Answer(int id, FinishedHttpRequest answer) {
  // With the entry taken out first, a late TellProgress finds no caller, and 1 stays the last
  // number told.
  auto caller = callers_.extract(id);
  if (caller.mapped().Progress) Guarded("A request's progress", caller.mapped().Progress, 1.0);
  caller.mapped().Answered.Complete(std::move(answer));
}

void HttpLine::Work(std::stop_token stop) {
  while (!stop.stop_requested()) {
    BeginNew();
    int running = 0;
    curl_multi_perform(transfers_, &running);
    // Finished transfers end first, so that one that is already complete isn't counted as timed
    // out. A wakeup that comes before the poll makes it return at once.
    EndFinished();
    int patience = EndStalled();
    curl_multi_poll(transfers_, nullptr, 0, patience, nullptr);
  }
}

void HttpLine::BeginNew() {
  std::unique_lock lock(guard_);
  auto begun = std::exchange(new_, {});
  lock.unlock();
  for (auto& transfer : begun) {
    curl_multi_add_handle(transfers_, transfer->Handle.get());
    running_.emplace(transfer->Id, std::move(transfer));
  }
}

void HttpLine::EndFinished() {
  int left = 0;
  while (auto* message = curl_multi_info_read(transfers_, &left)) {
    if (message->msg != CURLMSG_DONE) continue;
    // The code is copied, because the message is no longer valid once End removes the handle.
    auto code = message->data.result;
    HttpTransfer* transfer = nullptr;
    curl_easy_getinfo(message->easy_handle, CURLINFO_PRIVATE, &transfer);
    End(*transfer, code);
  }
}

int HttpLine::EndStalled() {
  using namespace std::chrono_literals;
  auto least = std::chrono::milliseconds(1h);
  // Stalled transfers are collected first, because End erases from running_ and would break the
  // loop over it. The extra millisecond makes up for Patience rounding down: with 0.4 ms left it
  // returns 0, and the loop would spin.
  std::vector<HttpTransfer*> stalled;
  for (auto& [id, transfer] : running_) {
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
  curl_multi_remove_handle(transfers_, transfer.Handle.get());
  auto answer = std::make_shared<FinishedHttpRequest>(transfer.Finish(code));
  mainThread_.Post([this, id = transfer.Id, answer] { Answer(id, std::move(*answer)); });
  running_.erase(transfer.Id);
}

void HttpLine::Note(int id, double progress) {
  std::lock_guard lock(guard_);
  // Only the first number since the last TellProgress posts an action. If 0.2, 0.3 and 0.5 arrive
  // before it runs, the caller is told 0.5 once.
  if (progress_.empty()) mainThread_.Post([this] { TellProgress(); });
  progress_[id] = progress;
}

}
