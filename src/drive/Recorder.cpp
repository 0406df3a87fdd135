#include "drive/Recorder.h"

#include <spawn.h>
#include <sys/socket.h>
#include <sys/wait.h>
#include <unistd.h>

#include "platform/draw/Screen.h"
#include "platform/frame/Engine.h"

namespace Drive {

namespace {

std::vector<std::string> EncoderCommand(const std::filesystem::path& mp4, Vec2 size, int framesPerSecond) {
  const std::pair<std::string, std::string> options[] = {
      {"-loglevel", "error"},
      {"-f", "rawvideo"},
      {"-pixel_format", "rgba"},
      {"-video_size", fmt::format("{}x{}", int(size.X), int(size.Y))},
      {"-framerate", std::to_string(framesPerSecond)},
      {"-i", "pipe:0"},
      {"-vf", "vflip,crop=trunc(iw/2)*2:trunc(ih/2)*2"},  // rows come from the bottom up; H.264 needs even sides
      {"-c:v", "libx264"},
      {"-tune", "animation"},
      {"-crf", "27"},
      {"-pix_fmt", "yuv420p"},
      {"-movflags", "+faststart"},
      {"-y", "file:" + mp4.string()},
  };
  std::vector<std::string> words{"ffmpeg"};
  for (auto& [name, value] : options) words.insert(words.end(), {name, value});
  return words;
}

// Zero if the program can't be started. No shell reads the words.
pid_t Spawn(std::vector<std::string> words, int input) {
  std::vector<char*> arguments;
  for (auto& word : words) arguments.push_back(word.data());
  arguments.push_back(nullptr);

  posix_spawn_file_actions_t actions;
  posix_spawn_file_actions_init(&actions);
  posix_spawn_file_actions_adddup2(&actions, input, STDIN_FILENO);
  posix_spawn_file_actions_addclosefrom_np(&actions, STDERR_FILENO + 1);
  pid_t child = 0;
  int error = posix_spawnp(&child, arguments[0], &actions, nullptr, arguments.data(), environ);
  posix_spawn_file_actions_destroy(&actions);
  return error ? 0 : child;
}

}

Recorder::Recorder(const std::filesystem::path& mp4, int framesPerSecond) {
  int ends[2];
  if (::socketpair(AF_UNIX, SOCK_STREAM | SOCK_CLOEXEC, 0, ends) != 0) Fail("{}", std::strerror(errno));
  socket_ = ends[0];
  encoder_ = Spawn(EncoderCommand(mp4, Engine::Current().ScreenSize, framesPerSecond), ends[1]);
  ::close(ends[1]);
  if (encoder_) return;

  ::close(socket_);
  Fail("Recording needs the program ffmpeg.");
}

void Recorder::AddFrame() {
  auto& engine = Engine::Current();
  if (std::exchange(pictureNumber_, engine.PicturesDrawn) != engine.PicturesDrawn) picture_ = engine.Screen->Read();

  for (auto bytes = std::as_bytes(std::span(picture_.Data)); !bytes.empty();) {
    auto sent = ::send(socket_, bytes.data(), bytes.size(), MSG_NOSIGNAL);
    if (sent < 0 && errno != EINTR) Fail("ffmpeg takes no more pictures.");
    if (sent > 0) bytes = bytes.subspan(std::size_t(sent));
  }
}

void Recorder::Finish() {
  if (!Close()) Fail("ffmpeg could not write the video.");
}

bool Recorder::Close() {
  if (!encoder_) return true;
  ::close(socket_);
  int status = -1;
  ::waitpid(std::exchange(encoder_, 0), &status, 0);
  return status == 0;
}

}
