#pragma once
#include "platform/files/Files.h"
#include "platform/files/InOrder.h"
#include "platform/frame/Wait.h"

namespace Platform {

// Files for the main thread. The work happens on another thread, in the order of the calls, and holds up no frame.
class BackgroundFiles {
public:
  explicit BackgroundFiles(Files files) : files_(std::move(files)) {}

  Task<FileResult<std::string>> ReadBytes(std::string path) const;
  Task<FileResult<std::string>> ReadText(std::string path) const;
  Task<FileResult<>> WriteBytes(std::string path, std::string bytes, Flush = Flush::Now) const;
  Task<FileResult<>> WriteText(std::string path, std::string text, Flush = Flush::Now) const;
  Task<FileResult<>> Delete(std::string path) const;
  Task<FileResult<>> DeleteAll() const;
  Task<std::optional<std::vector<std::string>>> List(std::string folder, std::string pattern = "*",
                                                     Depth = Depth::Folder) const;

  // Runs several steps without other work in between: `co_await disk.Run([](const Files& files) { … });`
  template <class Work>
  Task<std::invoke_result_t<Work&, const Files&>> Run(Work work) const {
    using Result = std::invoke_result_t<Work&, const Files&>;
    auto task = std::make_shared<std::packaged_task<Result()>>(
        [files = files_, work = std::move(work)]() mutable { return work(files); });
    auto outcome = task->get_future();
    co_await OtherThread([order = order_, run = order_->Add([task] { (*task)(); })] { run(); });
    co_return outcome.get();
  }

  const Files& Now() const { return files_; }

private:
  Files files_;
  std::shared_ptr<InOrder> order_ = std::make_shared<InOrder>();
};

}
