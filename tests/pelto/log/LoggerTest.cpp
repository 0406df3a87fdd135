/*
 * Checks that a log line names the place it comes from and reaches the registered sinks, and that
 * sinks can be added while other threads write. Notebook collects the lines under a lock and marks
 * those that came through E with an exclamation mark.
 */
#include "pelto/log/Logger.h"

#include "tests/LoggedExceptions.h"

namespace Pelto {

namespace {

struct Notebook : ILoggerSink {
  void I(const std::string& log) override { Add("", log); }
  void E(const std::string& log) override { Add("!", log); }

  void Add(const char* mark, const std::string& log) {
    std::lock_guard lock(Guard);
    Lines.push_back(mark + log);
  }

  std::mutex Guard;
  std::vector<std::string> Lines;
};

struct Board {
  template <class T>
  std::vector<T> Fill(T cells) const {
    // A lambda inside a template must still be reported as plain Fill.
    auto tell = [&] { Log::Info("{} cells", cells); };
    tell();
    return {};
  }
};

}

TEST(Logger, TellsWhereALineComesFrom) {
  AllowException("no page");
  Logger logger;
  Log::Info("nobody hears this");
  auto notebook = std::make_shared<Notebook>();
  logger.RegisterLoggerSink(std::make_shared<ConsoleLoggerSink>());
  logger.RegisterLoggerSink(notebook);
  EXPECT_EQ(logger.GetLoggerSink<Notebook>(), notebook);

  Board().Fill(81);
  Log::Exception(std::make_exception_ptr(std::runtime_error("no page")));

  // The line logged before a sink was registered is lost, not delivered later.
  ASSERT_EQ(notebook->Lines.size(), 2);
  EXPECT_TRUE(notebook->Lines[0].starts_with("[LoggerTest.Fill:")) << notebook->Lines[0];
  EXPECT_TRUE(notebook->Lines[0].ends_with("][I] 81 cells")) << notebook->Lines[0];
  EXPECT_TRUE(notebook->Lines[1].starts_with("![LoggerTest.TestBody:")) << notebook->Lines[1];
  EXPECT_TRUE(notebook->Lines[1].ends_with("][E] no page")) << notebook->Lines[1];
}

TEST(Logger, TakesNewSinksWhileOthersWrite) {
  Logger logger;
  // Declared after the logger, so the threads are joined before it is destroyed.
  std::vector<std::jthread> threads;
  for (int i = 0; i < 4; i++)
    threads.emplace_back([] {
      for (int line = 0; line < 200; line++) Log::Info("line {}", line);
    });
  for (int i = 0; i < 50; i++) logger.RegisterLoggerSink(std::make_shared<Notebook>());
}

}
