#include "platform/frame/Workers.h"

#include "platform/frame/Engine.h"

namespace Platform {

void Workers::Run(std::function<void()> work, Continuation then) {
  if (Threads.empty()) Start();

  int id = ++LastId;
  Followers.emplace(id, std::move(then));
  {
    std::lock_guard lock(Guard);
    Jobs.push_back({id, std::move(work)});
  }
  Arrived.notify_one();
}

void Workers::ResumeFinished() {
  std::vector<int> finished;
  {
    std::lock_guard lock(Guard);
    finished.swap(Finished);
  }
  std::ranges::sort(finished);  // in the order of asking, whichever thread was faster
  for (int id : finished)
    if (auto follower = Followers.extract(id)) follower.mapped().Resume();
}

// Threads that are asked to stop work off what there is.
void Workers::Finish() {
  for (auto& thread : Threads) thread.request_stop();
  Threads.clear();
}

void Workers::Start() {
  auto count = std::clamp(std::thread::hardware_concurrency(), 2u, 4u);
  for (unsigned i = 0; i < count; i++) Threads.emplace_back([this](std::stop_token stop) { WorkOff(stop); });
}

void Workers::WorkOff(std::stop_token stop) {
  while (true) {
    std::unique_lock lock(Guard);
    if (!Arrived.wait(lock, stop, [&] { return !Jobs.empty(); })) return;

    auto job = std::move(Jobs.front());
    Jobs.pop_front();
    lock.unlock();

    job.Work();
    job.Work = nullptr;  // its copies go before anyone hears of the end

    lock.lock();
    Finished.push_back(job.Id);
    lock.unlock();
    Engine::Wake();
  }
}

}
