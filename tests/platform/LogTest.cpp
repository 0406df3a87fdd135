/*
 * Collects log lines through a listener, then puts the former one back; an exception is written as
 * what was under way, a colon and its message.
 */
#include "platform/log/Log.h"

#include "tests/LoggedExceptions.h"

namespace Platform {

TEST(Log, TellsWhatWasUnderWay) {
  AllowException("no such page");
  std::vector<std::string> lines;
  auto before = Log::ListenWith([&](LogType, std::string_view text) { lines.emplace_back(text); });

  Log::Info("{} coins", 3);
  Log::Exception(std::make_exception_ptr(std::runtime_error("no such page")), "opening the tab");
  Log::ListenWith(before);

  EXPECT_EQ(lines, (std::vector<std::string>{"3 coins", "opening the tab: no such page"}));
}

}
