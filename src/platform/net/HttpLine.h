#pragma once
#include <mutex>
#include <thread>
#include <unordered_map>
#include <vector>

#include "platform/net/HttpTransfer.h"

namespace Platform {

class WaitList;

// Sends all requests of a run, on its own thread. Callers get their progress and answers on the main thread.
class HttpLine {
public:
  HttpLine();
  ~HttpLine();  // ends all requests at once

  Task<FinishedHttpRequest> Send(HttpRequest);

  // Replaces the network for all requests, until this is called with an empty sender. Returns the previous sender.
  using Sender = std::function<Task<FinishedHttpRequest>(HttpRequest)>;
  static Sender SendWith(Sender sender);

private:
  struct Caller {
    Completion<FinishedHttpRequest> Answered;
    std::function<void(double)> Progress;
  };

  // These run on the main thread.
  void TellProgress();
  void Answer(int id, FinishedHttpRequest);

  // These run on the line's thread.
  void Work(std::stop_token);
  void BeginNew();
  void EndFinished();
  int EndStalled();  // returns the milliseconds until the next request may time out
  void End(HttpTransfer&, CURLcode);
  void Note(int id, double progress);

  WaitList& mainThread_;
  int lastId_ = 0;
  std::unordered_map<int, Caller> callers_;

  std::mutex guard_;  // guards new_ and progress_, which both threads use
  std::vector<std::unique_ptr<HttpTransfer>> new_;
  std::unordered_map<int, double> progress_;  // what the callers haven't been told yet

  CURLM* const transfers_;
  std::unordered_map<int, std::unique_ptr<HttpTransfer>> running_;
  std::jthread thread_;
};

}
