#include "platform/frame/Workers.h"

#include "platform/frame/Engine.h"

namespace Platform {

void Workers::Run(std::function<void()> work, Continuation then) {
  if (threads_.empty()) Start();

  int id = ++lastId_;
  waiters_.emplace(id, std::move(then));
  {
    std::lock_guard lock(mutex_);
    jobs_.push_back({id, std::move(work)});
  }
  jobAdded_.notify_one();
}

void Workers::ResumeFinished() {
  std::vector<int> finished;
  {
    std::lock_guard lock(mutex_);
    finished.swap(finished_);
  }
  std::ranges::sort(finished);  // in the order in which the jobs were added, whichever thread was faster
  for (int id : finished)
    if (auto waiter = waiters_.extract(id)) waiter.mapped().Resume();
}

// The threads finish all jobs in the queue before they stop.
void Workers::Finish() {
  for (auto& thread : threads_) thread.request_stop();
  threads_.clear();
}

void Workers::Start() {
  auto count = std::clamp(std::thread::hardware_concurrency(), 2u, 4u);
  for (unsigned i = 0; i < count; i++) threads_.emplace_back([this](std::stop_token stop) { RunJobs(stop); });
}

void Workers::RunJobs(std::stop_token stop) {
  while (true) {
    std::unique_lock lock(mutex_);
    if (!jobAdded_.wait(lock, stop, [&] { return !jobs_.empty(); })) return;

    auto job = std::move(jobs_.front());
    jobs_.pop_front();
    lock.unlock();

    job.Work();
    job.Work = nullptr;  // frees its captures before the waiter resumes

    lock.lock();
    finished_.push_back(job.Id);
    lock.unlock();
    Engine::Wake();
  }
}

}
