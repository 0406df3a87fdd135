#pragma once
#include <filesystem>

#include "drive/Encoder.h"
#include "drive/ShownHand.h"
#include "platform/draw/Pixels.h"

namespace Drive {

// Records the screen as an MP4 video. Each press is shown as a hand and heard as a tick.
class Recorder {
public:
  Recorder(std::filesystem::path mp4, int framesPerSecond);

  void AddFrame();
  void Finish();  // fails the step if the file isn't complete

  bool Paused = false;
  ShownHand Hand;

private:
  void FollowFinger();
  void AddSound();

  const std::filesystem::path mp4_;
  const int framesPerSecond_;
  Encoder encoder_;
  Pixels picture_;
  int pictureNumber_ = -1;
  int frames_ = 0;
  std::vector<int> framesWithPress_;
  bool wasPressed_ = false;
};

}
