/*
 * Starts ffmpeg with one end of a socket pair as its standard input and sends it bytes through the
 * other end. `Finish` closes that end and reports a failure, while the destructor does the same
 * silently.
 */
#include "drive/Encoder.h"

#include <spawn.h>
#include <sys/socket.h>
#include <sys/wait.h>
#include <unistd.h>

namespace Drive {

namespace {

pid_t Spawn(std::vector<std::string> words, int input) {
  std::vector<char*> arguments;
  // The pointers lead into `words`, which therefore has to live until the program is started.
  for (auto& word : words) arguments.push_back(word.data());
  arguments.push_back(nullptr);

  posix_spawn_file_actions_t actions;
  posix_spawn_file_actions_init(&actions);
  posix_spawn_file_actions_adddup2(&actions, input, STDIN_FILENO);
  // The child keeps only its standard streams, and no other open files of this process.
  posix_spawn_file_actions_addclosefrom_np(&actions, STDERR_FILENO + 1);
  pid_t child = 0;
  int error = posix_spawnp(&child, arguments[0], &actions, nullptr, arguments.data(), environ);
  posix_spawn_file_actions_destroy(&actions);
  return error ? 0 : child;
}

}

Encoder::Encoder(const Options& options) {
  std::vector<std::string> words{"ffmpeg", "-loglevel", "error"};
  for (auto& [name, value] : options) words.insert(words.end(), {name, value});

  int ends[2];
  if (::socketpair(AF_UNIX, SOCK_STREAM | SOCK_CLOEXEC, 0, ends) != 0) Fail("{}", std::strerror(errno));
  socket_ = ends[0];
  // Our copy of the child's end is closed after the start. Otherwise `send` wouldn't notice that
  // ffmpeg has ended.
  process_ = Spawn(std::move(words), ends[1]);
  ::close(ends[1]);
  if (process_) return;

  ::close(socket_);
  Fail("Recording needs the program ffmpeg.");
}

void Encoder::Write(std::span<const std::byte> bytes) {
  while (!bytes.empty()) {
    auto sent = ::send(socket_, bytes.data(), bytes.size(), MSG_NOSIGNAL);
    if (sent < 0 && errno != EINTR) Fail("ffmpeg takes no more input.");
    // A call may take just a part of the bytes, so the rest is sent in the next round.
    if (sent > 0) bytes = bytes.subspan(std::size_t(sent));
  }
}

void Encoder::Finish() {
  if (!Close()) Fail("ffmpeg could not write the video.");
}

bool Encoder::Close() {
  if (!process_) return true;
  ::close(socket_);
  // The closed socket tells ffmpeg that its input is complete, without which this wait might not
  // end. Clearing `process_` makes a second call do nothing.
  int status = -1;
  ::waitpid(std::exchange(process_, 0), &status, 0);
  return status == 0;
}

}
