#pragma once
#include <sys/types.h>

#include <filesystem>

#include "drive/Drive.h"
#include "platform/draw/Pixels.h"

namespace Drive {

// Makes an H.264 video of the screen, with the ffmpeg program.
class Recorder {
public:
  Recorder(const std::filesystem::path& mp4, int framesPerSecond);
  ~Recorder() { Close(); }
  Recorder(const Recorder&) = delete;

  void AddFrame();  // what the screen shows now
  void Finish();    // fails the step unless the file is complete

private:
  bool Close();

  pid_t encoder_ = 0;
  int socket_ = -1;  // the encoder's input; unlike a pipe it raises no signal when the encoder has ended
  Pixels picture_;
  int pictureNumber_ = -1;
};

}
