/*
 * Runs the tests and fails one during which an exception was logged that it hadn't announced with
 * AllowException. The log's watcher collects the lines, and the listener compares them with the
 * allowed texts after each test.
 */
#include <mutex>
#include <set>

#include "platform/log/Log.h"
#include "tests/LoggedExceptions.h"

namespace {

std::mutex Mutex;  // any thread may log
// As sets, they report a repeated line once.
std::set<std::string> Logged, Allowed;

class FailOnLoggedExceptions : public testing::EmptyTestEventListener {
  // The fixture is destroyed by now, so tasks that failed unobserved have logged their errors.
  void OnTestEnd(const testing::TestInfo& test) override {
    std::lock_guard lock(Mutex);
    // Part of a line is enough to allow it.
    for (auto& line : Logged)
      if (std::ranges::none_of(Allowed, [&](auto& text) { return line.contains(text); }))
        ADD_FAILURE_AT(test.file(), test.line()) << "Logged without AllowException: " << line;
    Logged.clear();
    Allowed.clear();
  }
};

}

void AllowException(std::string text) {
  std::lock_guard lock(Mutex);
  Allowed.insert(std::move(text));
}

int main(int argc, char** argv) {
  testing::InitGoogleTest(&argc, argv);
  // GoogleTest owns the listener and deletes it.
  testing::UnitTest::GetInstance()->listeners().Append(new FailOnLoggedExceptions);
  Platform::Log::WatchExceptions([](Platform::LogOrigin, std::string_view line) {
    std::lock_guard lock(Mutex);
    Logged.emplace(line);
  });
  return RUN_ALL_TESTS();
}
