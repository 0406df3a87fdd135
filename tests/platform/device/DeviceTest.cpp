/*
 * Checks what the device layer reports and does against a made-up system: files below a temporary
 * folder, environment variables and a small script in place of the program that opens addresses.
 * Own holds what is saved, System plays the root of the file system. Tests that replace a log
 * listener, the opener or PATH put the old one back, since these outlive a test.
 */
#include <sys/stat.h>

#include "platform/device/Clipboard.h"
#include "platform/device/DeviceFacts.h"
#include "platform/device/InterfaceStyle.h"
#include "platform/device/Outside.h"
#include "platform/device/Preferences.h"
#include "platform/log/Log.h"
#include "tests/platform/TemporaryFolder.h"

namespace Platform {

struct Device : testing::Test {
  TemporaryFolder Folder;
  Files Own{Folder / "own"}, System{Folder / "system"};

  void Write(std::string_view path, std::string_view text) { EXPECT_TRUE(System.WriteText(path, text, Flush::Later)); }
  DeviceFacts Facts() { return DeviceFacts::Read(Own, System.Root()); }
};

TEST_F(Device, TellsWhatItIs) {
  auto unknown = Facts();
  EXPECT_EQ(unknown.Model + unknown.ProductName + unknown.SystemVersion, "");

  Write("sys/devices/virtual/dmi/id/product_name", "Swift 3\n");
  Write("sys/devices/virtual/dmi/id/sys_vendor", "Acer\n");
  Write("etc/os-release", "NAME=\"Debian\"\nPRETTY_NAME=\"Debian GNU/Linux 12 (bookworm)\"\n");
  Write("proc/meminfo", "MemTotal:       16316416 kB\nMemFree: 1 kB\n");
  auto facts = Facts();
  EXPECT_EQ(facts.ProductName, "Swift 3");
  EXPECT_EQ(facts.Model, "Acer Swift 3");
  EXPECT_EQ(facts.SystemVersion, "Debian GNU/Linux 12 (bookworm)");
  // 16316416 kB divided by 1024 are exactly 15934.
  EXPECT_EQ(facts.MemoryMegabytes, 15934);
  EXPECT_EQ(facts.UniqueId.size(), 32);
  // The id must not change with the facts written between the two reads.
  EXPECT_EQ(facts.UniqueId, unknown.UniqueId);
}

TEST_F(Device, SpeaksItsOwnersLanguage) {
  struct {
    const char *all, *messages, *lang, *language, *country;
  } cases[] = {
      {"", "", "pt_BR.UTF-8", "pt", "br"},
      {"", "de_AT@euro", "pt_BR", "de", "at"},
      {"tr", "de_AT", "", "tr", ""},
      {"", "", "C.UTF-8", "", ""},
      {"", "", "", "", ""},
  };
  for (auto [all, messages, lang, language, country] : cases) {
    // LC_ALL goes before LC_MESSAGES and that before LANG; empty ones are passed over. The first
    // that is set decides alone: "tr" gives no country, though LC_MESSAGES names one. Encoding and
    // modifier are cut off.
    setenv("LC_ALL", all, 1);
    setenv("LC_MESSAGES", messages, 1);
    setenv("LANG", lang, 1);
    auto facts = Facts();
    EXPECT_EQ(facts.Language, language);
    EXPECT_EQ(facts.Country, country);
  }
}

TEST_F(Device, WithoutADesktopTheStyleIsUnknown) {
  unsetenv("DBUS_SESSION_BUS_ADDRESS");
  // Without an address the bus may be looked for in the runtime folder, so that is pointed at one
  // without a bus.
  setenv("XDG_RUNTIME_DIR", Folder.Path.c_str(), 1);
  EXPECT_EQ(GetUserInterfaceStyle(), UserInterfaceStyle::Unknown);
  setenv("DBUS_SESSION_BUS_ADDRESS", "unix:path=/none/such", 1);
  EXPECT_EQ(GetUserInterfaceStyle(), UserInterfaceStyle::Unknown);
}

TEST_F(Device, OnlyPagesAndMessagesLeadOutside) {
  std::vector<std::string> opened;
  // The comma makes the recorder return true, as if a desktop had opened the address.
  auto desktop = Outside::OpenWith([&](const std::string& address) { return opened.push_back(address), true; });
  auto console = Log::ListenWith([](LogType, std::string_view) {});
  for (auto address : {"https://a.b/?c=d", "HTTP://a.b", "mailto:a@b.c?subject=x%20y"})
    EXPECT_TRUE(Outside::Open(address)) << address;
  for (auto address : {"file:///etc/passwd", "/bin/sh", "--help", "javascript:x", "https:/x", ""})
    EXPECT_FALSE(Outside::Open(address)) << address;
  // Three means that no refused address got as far as the opener.
  EXPECT_EQ(opened.size(), 3);
  Log::ListenWith(console);
  Outside::OpenWith(desktop);
}

TEST_F(Device, NoShellReadsAnAddress) {
  auto pipe = Folder / "pipe", program = Folder / "xdg-open";
  // Reading from a pipe waits until the program has written, however late it starts.
  ASSERT_EQ(mkfifo(pipe.c_str(), 0600), 0);
  // Writes the number of arguments and the first one, so a leading 1 shows that the address
  // arrived in one piece.
  std::ofstream(program) << "#!/bin/sh\nprintf '%s|' \"$#\" \"$1\" > " << pipe.string() << "\n";
  std::filesystem::permissions(program, std::filesystem::perms::owner_all);
  // A copy, as setenv may invalidate what getenv returned.
  std::string path = std::getenv("PATH");
  setenv("PATH", (Folder.Path.string() + ":" + path).c_str(), 1);

  std::string heard, address = "https://a.b/?$(id);`id`&x='y' \"z\"";
  EXPECT_TRUE(Outside::Open(address));
  std::getline(std::ifstream(pipe), heard);
  EXPECT_EQ(heard, "1|" + address + "|");

  auto console = Log::ListenWith([](LogType, std::string_view) {});
  setenv("PATH", "/none/such", 1);
  EXPECT_FALSE(Outside::Open(address));
  Log::ListenWith(console);
  setenv("PATH", path.c_str(), 1);
}

TEST_F(Device, PreferencesOutlastTheRun) {
  Preferences first(Own);
  EXPECT_EQ(first.GetInt("debug-force-eea"), 0);
  first.SetInt("debug-force-eea", 1);
  first.SetInt("other", -5);
  first.Delete("other");
  ASSERT_TRUE(first.Save());
  // A new object on the same files sees only what was saved.
  EXPECT_EQ(Preferences(Own).GetInt("debug-force-eea"), 1);
  EXPECT_EQ(Preferences(Own).GetInt("other"), 0);

  auto console = Log::ListenWith([](LogType, std::string_view) {});
  for (auto broken : {"", "{\"a\": \"b\"}", "[1]"}) {
    ASSERT_TRUE(Own.WriteText("preferences.json", broken));
    EXPECT_EQ(Preferences(Own).GetInt("a"), 0) << broken;
  }
  Log::ListenWith(console);
}

TEST_F(Device, CopiesText) {
  Clipboard::Copy("ação");
  EXPECT_EQ(Clipboard::Text(), "ação");
}

}
