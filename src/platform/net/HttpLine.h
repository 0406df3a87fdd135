#pragma once
#include <mutex>
#include <thread>
#include <unordered_map>
#include <vector>

#include "platform/net/HttpTransfer.h"

namespace Platform {

class WaitList;

// Carries all requests of a run, on a thread of its own. Their callers hear of them on the main thread.
class HttpLine {
public:
  HttpLine();
  ~HttpLine();  // ends all requests at once

  Task<FinishedHttpRequest> Send(HttpRequest);

  // Hands all requests to `sender` in place of a line, until it is replaced by an empty one. Returns the one before.
  using Sender = std::function<Task<FinishedHttpRequest>(HttpRequest)>;
  static Sender SendWith(Sender sender);

private:
  struct Caller {
    Completion<FinishedHttpRequest> Answered;
    std::function<void(double)> Progress;
  };

  // On the main thread:
  void TellProgress();
  void Answer(int id, FinishedHttpRequest);

  // On the line's thread:
  void Work(std::stop_token);
  void BeginNew();
  void EndFinished();
  int EndStalled();  // milliseconds until the next may be one
  void End(HttpTransfer&, CURLcode);
  void Note(int id, double progress);

  WaitList& mainThread_;
  int lastId_ = 0;
  std::unordered_map<int, Caller> callers_;

  std::mutex guard_;  // of what both threads use
  std::vector<std::unique_ptr<HttpTransfer>> new_;
  std::unordered_map<int, double> progress_;  // that the callers haven't heard of

  CURLM* const transfers_;
  std::unordered_map<int, std::unique_ptr<HttpTransfer>> running_;
  std::jthread thread_;
};

}
