/*
 * Opens web and mail addresses with the desktop's own programs and starts other programs apart
 * from the game. An address is first checked by its beginning and then goes to the current opener,
 * which can be exchanged. Each started program is waited for on a separate thread, and a future
 * tells whether it succeeded.
 */
#include "platform/device/Outside.h"

#include <fcntl.h>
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
bool OpenOnDesktop(const std::string& address) {
  auto success = Outside::Start({"xdg-open", address});
  // After 300 milliseconds without an end the opener counts as successful. `get` is reached only
  // when the result is ready, so it doesn't block.
  if (success.wait_for(std::chrono::milliseconds(300)) == std::future_status::timeout || success.get()) return true;
  Log::Warning("Nothing here opens an address.");
  return false;
}

Outside::Opener Current = OpenOnDesktop;

}

bool Outside::Open(const std::string& address) {
  if (LeadsOutside(address)) return Current(address);
  Log::Warning("This address doesn't lead to a page or a message, so it stays closed.");
  return false;
}

// Returns the former opener, so that the caller can put it back later.
Outside::Opener Outside::OpenWith(Opener opener) { return std::exchange(Current, std::move(opener)); }

// The program doesn't write to the game's terminal, so that it shows its errors in a window.
std::future<bool> Outside::Start(std::vector<std::string> command) {
  posix_spawnattr_t attributes;
  posix_spawn_file_actions_t actions;
  posix_spawnattr_init(&attributes);
  // A session of its own detaches the program from the game's terminal and its signals.
  posix_spawnattr_setflags(&attributes, POSIX_SPAWN_SETSID);
  posix_spawn_file_actions_init(&actions);
  for (int stream : {STDIN_FILENO, STDOUT_FILENO, STDERR_FILENO})
    posix_spawn_file_actions_addopen(&actions, stream, "/dev/null", O_RDWR, 0);
  // Closes everything from descriptor 3 up, so that the program doesn't inherit the game's open
  // files.
  posix_spawn_file_actions_addclosefrom_np(&actions, STDERR_FILENO + 1);

  std::vector<char*> arguments;
  for (auto& word : command) arguments.push_back(word.data());
  // The list of arguments must end with a null pointer.
  arguments.push_back(nullptr);
  pid_t child = 0;
  bool runs = ::posix_spawnp(&child, arguments[0], &actions, &attributes, arguments.data(), environ) == 0;
  posix_spawn_file_actions_destroy(&actions);
  posix_spawnattr_destroy(&attributes);

  std::packaged_task<bool()> wait([runs, child] {
    int status = 0;
    // A status of 0 means a normal end with exit code 0; exit code 3, for instance, arrives as
    // 768. Waiting also clears away the ended process, which would otherwise remain as a zombie.
    return runs && ::waitpid(child, &status, 0) == child && status == 0;
  });
  auto success = wait.get_future();
  std::thread(std::move(wait)).detach();
  return success;
}

}
