#include "platform/files/ProgramFolders.h"

#include <pwd.h>
#include <unistd.h>

namespace Platform {

namespace {

using std::filesystem::path;

// The assets of an installed program lie beside it. In the source tree they lie two folders above it.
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

// Returns the user's data folder, as all desktops define it. A relative path in the variable is ignored.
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

ProgramFolders ProgramFolders::Find(std::string_view program, const path& data) {
  return {FindAssets(), data.empty() ? ShareOfUser() / path(program).filename() : std::filesystem::absolute(data)};
}

path PlayerFolder(const path& data, const std::string& player) {
  return player.empty() ? data : data / "players" / player;
}

}
