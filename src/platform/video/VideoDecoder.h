#pragma once
#include <optional>
#include <string>

#include "platform/draw/Pixels.h"
#include "platform/video/Mp4Track.h"

namespace Platform {

// The decoder is too slow for the main thread. Only one thread may use it at a time.
class VideoDecoder {
public:
  explicit VideoDecoder(std::string mp4);  // throws if the file has no pictures

  double Length() const { return pictures_.Length(); }  // seconds
  // Returns the picture for that time, or nothing if it is the one that was returned last.
  std::optional<Pixels> PictureAt(double time);

  static constexpr int SampleRate = 44100, SampleBytes = 4;  // a sample has 16 bits for each of two channels
  std::string DecodeSound() const;                           // empty if the video has no sound

private:
  void JumpTo(double time);
  Pixels ToPixels(const AVFrame&);

  const std::string mp4_;
  Mp4Track pictures_;
  FFmpegOwned<AVFrame> current_, next_;  // current_ is never null
  std::optional<double> givenTime_;
  FFmpegOwned<SwsContext> converter_;
};

}
