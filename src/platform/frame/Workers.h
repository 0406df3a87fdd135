#pragma once
#include <condition_variable>
#include <deque>
#include <functional>
#include <mutex>
#include <thread>
#include <unordered_map>
#include <vector>

#include "platform/task/Task.h"

namespace Platform {

// A few threads for work that would hold up a frame. The routines that wait for it stay on the main thread.
class Workers {
public:
  Workers() = default;
  ~Workers() { Finish(); }

  void Run(std::function<void()> work, Continuation then);
  void ResumeFinished();
  void Finish();  // all that was asked for, before this returns

  bool Busy() const { return !Followers.empty(); }

private:
  struct Job {
    int Id;
    std::function<void()> Work;
  };

  void Start();
  void WorkOff(std::stop_token);

  int LastId = 0;
  std::unordered_map<int, Continuation> Followers;  // main thread only

  std::mutex Guard;
  std::condition_variable_any Arrived;
  std::deque<Job> Jobs;
  std::vector<int> Finished;
  std::vector<std::jthread> Threads;  // last: they end before the rest goes
};

}
