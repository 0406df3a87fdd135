#include "platform/device/Outside.h"

#include <spawn.h>
#include <sys/wait.h>
#include <unistd.h>

#include "platform/log/Log.h"

namespace Platform {

namespace {

bool LeadsOutside(const std::string& address) {
  for (auto start : {"http://", "https://", "mailto:"})
    if (::strncasecmp(address.c_str(), start, std::strlen(start)) == 0) return true;
  return false;
}

// The desktop's opener fails at once if no program can open the address. Otherwise the game doesn't wait for it.
bool Fails(pid_t opener) {
  for (int tries = 0; tries < 15; tries++) {
    int status = 0;
    if (::waitpid(opener, &status, WNOHANG) == opener) return status != 0;
    std::this_thread::sleep_for(std::chrono::milliseconds(20));
  }
  std::thread([opener] { ::waitpid(opener, nullptr, 0); }).detach();
  return false;
}

// The address is passed as one argument, without a shell. The browser keeps running when the game ends.
bool OpenOnDesktop(const std::string& address) {
  posix_spawnattr_t attributes;
  posix_spawn_file_actions_t actions;
  posix_spawnattr_init(&attributes);
  posix_spawnattr_setflags(&attributes, POSIX_SPAWN_SETSID);
  posix_spawn_file_actions_init(&actions);
  posix_spawn_file_actions_addclosefrom_np(&actions, STDERR_FILENO + 1);

  std::string program = "xdg-open", argument = address;
  char* arguments[] = {program.data(), argument.data(), nullptr};
  pid_t child = 0;
  int error = posix_spawnp(&child, program.c_str(), &actions, &attributes, arguments, environ);
  posix_spawn_file_actions_destroy(&actions);
  posix_spawnattr_destroy(&attributes);

  if (!error && !Fails(child)) return true;
  Log::Warning("Nothing here opens an address: {}", error ? std::strerror(error) : "no program suits it");
  return false;
}

Outside::Opener Current = OpenOnDesktop;

}

bool Outside::Open(const std::string& address) {
  if (LeadsOutside(address)) return Current(address);
  Log::Warning("This address doesn't lead to a page or a message, so it stays closed.");
  return false;
}

Outside::Opener Outside::OpenWith(Opener opener) { return std::exchange(Current, std::move(opener)); }

}
