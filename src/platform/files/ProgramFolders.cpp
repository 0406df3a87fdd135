#include "platform/files/ProgramFolders.h"

#include <pwd.h>
#include <unistd.h>

#include <optional>

namespace Platform {

namespace {

using std::filesystem::path;

// Installed, the assets lie beside the program; in the source tree two folders above it.
path FindAssets() {
  auto program = ProgramFolders::Program();
  for (auto folder = program; folder.has_relative_path(); folder = folder.parent_path())
    if (std::filesystem::is_directory(folder / "assets")) return folder / "assets";
  throw std::runtime_error(
      fmt::format("The folder \"assets\" is missing: neither beside the program nor above it, {}", program.string()));
}

path Home() {
  if (auto home = std::getenv("HOME"); home && *home) return home;
  auto user = ::getpwuid(::getuid());
  return user ? user->pw_dir : "/";
}

std::optional<path> AskedFor(std::span<const char* const> arguments) {
  for (size_t i = 0; i < arguments.size(); i++) {
    std::string_view argument = arguments[i];
    if (argument.starts_with("--data=")) return ProgramFolders::Typed(argument.substr(7));
    if (argument != "--data") continue;
    if (i + 1 == arguments.size()) throw std::runtime_error("--data needs a folder.");
    return ProgramFolders::Typed(arguments[i + 1]);
  }
  return std::nullopt;
}

// As desktops agree on it; a relative folder doesn't count.
path ShareOfUser() {
  auto share = std::getenv("XDG_DATA_HOME");
  return share && path(share).is_absolute() ? path(share) : Home() / ".local/share";
}

}

path ProgramFolders::Typed(std::string_view folder) {
  for (std::string_view home : {"~/", "$HOME/"})
    if (folder.starts_with(home)) return Home() / path(folder.substr(home.size())).relative_path();
  return folder;
}

path ProgramFolders::Program() { return std::filesystem::canonical("/proc/self/exe").parent_path(); }

ProgramFolders ProgramFolders::Find(std::string_view program, std::span<const char* const> arguments) {
  auto asked = AskedFor(arguments);
  return {FindAssets(), asked ? std::filesystem::absolute(*asked) : ShareOfUser() / path(program).filename()};
}

}
