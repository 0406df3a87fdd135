#pragma once
#include <condition_variable>
#include <functional>
#include <mutex>
#include <string>
#include <thread>
#include <vector>

namespace Platform {

// The thread starts with the first notification. On a machine without a notification service nothing is shown.
class DesktopNotifier {
public:
  struct Sender {
    std::string Name, IconFile;
  };
  using ClickListener = std::function<void(int id)>;  // called on the notifier's thread

  DesktopNotifier(Sender sender, ClickListener onClick) : sender_(std::move(sender)), onClick_(std::move(onClick)) {}

  void Show(int id, std::string title, std::string text);  // replaces an earlier notification with the same id
  void Withdraw(int id);

private:
  class Service;
  using Job = std::function<void(Service&)>;

  void Enqueue(Job);
  void Work(std::stop_token);

  const Sender sender_;
  const ClickListener onClick_;
  std::mutex mutex_;
  std::condition_variable_any jobAdded_;
  std::vector<Job> jobs_;
  std::jthread thread_;
};

}
