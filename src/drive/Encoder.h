#pragma once
#include <sys/types.h>

#include <span>
#include <string>
#include <vector>

#include "drive/Drive.h"

namespace Drive {

// One run of the program ffmpeg, which reads "pipe:0" from us. Whatever goes wrong fails the step.
class Encoder {
public:
  using Options = std::vector<std::pair<std::string, std::string>>;

  explicit Encoder(const Options&);
  ~Encoder() { Close(); }
  Encoder(const Encoder&) = delete;

  void Write(std::span<const std::byte>);
  void Finish();  // waits until its file is complete

private:
  bool Close();

  pid_t process_ = 0;
  int socket_ = -1;  // its input; unlike a pipe it raises no signal when the process has ended
};

}
