#pragma once
#include <filesystem>

#include "drive/Encoder.h"
#include "drive/ShownHand.h"
#include "platform/draw/Pixels.h"

namespace Drive {

// Makes an MP4 video of the screen, in which each press is seen as a hand and heard as a tick.
class Recorder {
public:
  Recorder(std::filesystem::path mp4, int framesPerSecond);

  void AddFrame();  // what the screen shows now
  void Finish();    // fails the step unless the file is complete

  bool Paused = false;  // what happens meanwhile is cut out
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
