#pragma once
#include <optional>
#include <string>

#include "platform/draw/Pixels.h"
#include "platform/video/Mp4Track.h"

namespace Platform {

// Gives the pictures of an MP4 file by their time. It is too slow for the main thread, and for one thread at a time.
class VideoDecoder {
public:
  explicit VideoDecoder(std::string mp4);  // throws unless there is a picture in it

  double Length() const { return pictures_.Length(); }  // seconds
  // The picture that is due at that time. None if it is the one that was given last.
  std::optional<Pixels> PictureAt(double time);

  static constexpr int SampleRate = 44100, SampleBytes = 4;  // a sample is 16 bits for each of two channels
  std::string DecodeSound() const;                           // all samples; empty for a silent video

private:
  void JumpTo(double time);
  Pixels ToPixels(const AVFrame&);

  const std::string mp4_;
  Mp4Track pictures_;
  FFmpegOwned<AVFrame> current_, next_;  // there always is a current one
  std::optional<double> givenTime_;
  FFmpegOwned<SwsContext> converter_;
};

}
