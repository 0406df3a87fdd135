/*
 * Gathers facts about the machine from environment variables and from small system files, each
 * read by a helper that yields an empty value when its source is missing. The identifier is the
 * exception: it is made at random on the first read and kept in the program's own folder. The
 * screen density comes from SDL and needs its video to be running.
 */
#include "platform/device/DeviceFacts.h"

#include <SDL.h>

#include "platform/data/Guid.h"
#include "platform/log/Log.h"

namespace Platform {

namespace {

constexpr const char* IdFile = "device-id";

std::string Lower(std::string text) {
  for (char& letter : text) letter = char(std::tolower(static_cast<unsigned char>(letter)));
  return text;
}

// Reads a value such as "pt_BR.UTF-8". The first variable that is set counts, as for programs in a terminal.
void ReadLocale(DeviceFacts& facts) {
  std::string locale;
  // A variable that is set but empty is passed over, just like one that isn't set.
  for (auto name : {"LC_ALL", "LC_MESSAGES", "LANG"})
    if (auto value = std::getenv(name); locale.empty() && value) locale = value;
  // The encoding goes first, so that "C.UTF-8" is also recognised below as no language.
  locale.resize(std::min(locale.find_first_of(".@"), locale.size()));
  if (locale == "C" || locale == "POSIX") return;

  // "pt_BR" has its line at 2 and gives "pt" and "br". For "de" both positions are cut to the
  // size, 2, and the country is empty.
  auto line = std::min(locale.find('_'), locale.size());
  facts.Language = Lower(locale.substr(0, line));
  facts.Country = Lower(locale.substr(std::min(line + 1, locale.size())));
}

std::string Line(const std::filesystem::path& file) {
  std::string line;
  std::getline(std::ifstream(file), line, '\n');
  while (!line.empty() && (std::isspace(static_cast<unsigned char>(line.back())) || !line.back())) line.pop_back();
  return line;
}

std::string SystemName(const std::filesystem::path& file) {
  constexpr std::string_view name = "PRETTY_NAME=";
  std::ifstream lines(file);
  for (std::string line; std::getline(lines, line);) {
    if (!line.starts_with(name)) continue;
    // PRETTY_NAME="Arch Linux" becomes Arch Linux. The prefix has no quotes, so its length still
    // fits after they are erased.
    std::erase(line, '"');
    return line.substr(name.size());
  }
  return "";
}

int Megabytes(const std::filesystem::path& file) {
  std::ifstream words(file);
  std::string name;
  long kilobytes = 0;
  words >> name >> kilobytes;  // a line is "MemTotal: 16316412 kB"
  // The example gives 16316412 / 1024 = 15933, rounded down. A missing file gives 0.
  return int(kilobytes / 1024);
}

std::string OwnId(const Files& own) {
  // A file whose text isn't a valid identifier is treated like a missing one and overwritten.
  if (auto text = own.ReadText(IdFile))
    if (auto id = Guid::Parse(*text)) return id->Digits();

  auto id = Guid::Random().Digits();
  if (auto written = own.WriteText(IdFile, id); !written)
    Log::Warning("This device will have another identifier next time: {}", written.error().message());
  return id;
}

}

DeviceFacts DeviceFacts::Read(const Files& own, const std::filesystem::path& system) {
  DeviceFacts facts;
  ReadLocale(facts);
  // These paths have no leading slash, because joining an absolute path would discard `system`.
  auto board = system / "sys/devices/virtual/dmi/id";
  facts.ProductName = Line(board / "product_name");
  // Boards without these DMI files may name themselves in the device tree instead.
  if (facts.ProductName.empty()) facts.ProductName = Line(system / "proc/device-tree/model");
  auto maker = Line(board / "sys_vendor");
  facts.Model = maker.empty() ? facts.ProductName : maker + " " + facts.ProductName;
  facts.SystemVersion = SystemName(system / "etc/os-release");
  facts.UniqueId = OwnId(own);
  facts.MemoryMegabytes = Megabytes(system / "proc/meminfo");
  return facts;
}

void DeviceFacts::ForgetId(const Files& own) {
  if (!own.Exists(IdFile)) return;
  if (auto deleted = own.Delete(IdFile); !deleted)
    Log::Warning("The device keeps its identifier: {}", deleted.error().message());
}

float ScreenDensity() {
  float density = 0;
  bool known = SDL_WasInit(SDL_INIT_VIDEO) && SDL_GetDisplayDPI(0, &density, nullptr, nullptr) == 0;
  return known && std::isfinite(density) ? density : 0;
}

}
