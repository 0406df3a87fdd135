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

class Workers {
public:
  Workers() = default;
  ~Workers() { Finish(); }

  void Run(std::function<void()> work, Continuation then);
  void ResumeFinished();
  void Finish();  // blocks until all jobs are done

  bool Busy() const { return !waiters_.empty(); }

private:
  struct Job {
    int Id;
    std::function<void()> Work;
  };

  void Start();
  void RunJobs(std::stop_token);

  int lastId_ = 0;
  std::unordered_map<int, Continuation> waiters_;  // main thread only

  std::mutex mutex_;
  std::condition_variable_any jobAdded_;
  std::deque<Job> jobs_;
  std::vector<int> finished_;
  std::vector<std::jthread> threads_;  // last, so they are joined before the other members are destroyed
};

}
