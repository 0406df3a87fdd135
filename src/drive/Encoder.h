#pragma once
#include <sys/types.h>

#include <span>
#include <string>
#include <vector>

#include "drive/Drive.h"

namespace Drive {

// Runs the program ffmpeg, which reads our data as "pipe:0". The step fails if anything goes wrong.
class Encoder {
public:
  using Options = std::vector<std::pair<std::string, std::string>>;

  explicit Encoder(const Options&);
  ~Encoder() { Close(); }
  Encoder(const Encoder&) = delete;

  void Write(std::span<const std::byte>);
  void Finish();  // waits until the file is complete

private:
  bool Close();

  pid_t process_ = 0;
  int socket_ = -1;  // the program's input; unlike a pipe, a socket raises no signal when the program has ended
};

}
